import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import { openLink } from './openLink';

/** A page at an address, or one of our own making. */
export type WebPageProps = (
  | {
      address: string;
      /** Goes with the first request, in the header of that name. */
      authorization?: string;
      html?: never;
      readOnly?: never;
    }
  | {
      address?: never;
      authorization?: never;
      html: string;
      /** It runs no scripts and can't lead to another page. Links that open a window open outside. */
      readOnly?: boolean;
    }
) & {
  /** What a screen reader calls it. */
  title?: string;
  /** Gets each text that a page posts. Any page can post any: trust none. */
  onMessage?: (text: string) => void;
  /** Whether the page at an address says in its element "status" how things went. */
  hasStatus?: (address: string) => boolean;
  /** Gets what it says. */
  onStatus?: (status: string) => void;
};

/** An iPhone's page has no `window.ReactNativeWebView` if it was loaded while Apple Pay was on. */
const SAY_STATUS = `
  (function () {
    var status = document.getElementById('status');
    var app = window.ReactNativeWebView || window.webkit.messageHandlers.ReactNativeWebView;
    if (status) app.postMessage(status.textContent.trim());
  })();
  true;
`;

/** The library would open an address of an origin that isn't listed outside. */
const staying: WebViewProps = {
  originWhitelist: ['*'],
  onShouldStartLoadWithRequest: ({ url }) => url === 'about:blank',
};

/** A page from outside, with its own scripts and storage. */
export const WebPage = (page: WebPageProps) => <OpenPage key={page.address} {...page} />;

function OpenPage({
  address = '',
  authorization,
  html,
  readOnly,
  title,
  onMessage,
  hasStatus = () => false,
  onStatus,
}: WebPageProps) {
  const webView = useRef<WebView>(null);
  const [isAsked, setIsAsked] = useState(false);
  const loaded = useRef(address);
  const [opened, setOpened] = useState({ uri: address, count: 0 });
  /** The system ends pages of an app in the background: what stays is white. */
  const openAgain = () => setOpened({ uri: loaded.current, count: opened.count + 1 });

  // iPhones run no script of ours until Apple Pay is off.
  useEffect(() => {
    if (isAsked) webView.current?.injectJavaScript(SAY_STATUS);
  }, [isAsked]);

  const isFirst = opened.uri === address;
  const headers = authorization && isFirst ? { Authorization: authorization } : undefined;
  return (
    <WebView
      key={opened.count}
      ref={webView}
      source={html === undefined ? { uri: opened.uri, headers } : { html }}
      accessibilityLabel={title}
      javaScriptEnabled={!readOnly}
      {...(readOnly && staying)}
      domStorageEnabled
      enableApplePay={!isAsked}
      allowsFullscreenVideo
      bounces={false}
      automaticallyAdjustContentInsets={false}
      onLoadStart={() => setIsAsked(false)}
      onLoad={({ nativeEvent }) => {
        loaded.current = nativeEvent.url;
        setIsAsked(hasStatus(nativeEvent.url));
      }}
      onContentProcessDidTerminate={openAgain}
      onRenderProcessGone={openAgain}
      onMessage={({ nativeEvent }) => {
        onMessage?.(nativeEvent.data);
        // Any page can send one, and this one may have been left meanwhile.
        if (hasStatus(nativeEvent.url)) onStatus?.(nativeEvent.data);
      }}
      onOpenWindow={({ nativeEvent }) => openLink(nativeEvent.targetUrl)}
      startInLoadingState
      renderLoading={() => (
        <View style={styles.cover}>
          <Loader animationLoader closeOpacity />
        </View>
      )}
      // The library's own would write the address into the log and onto the screen.
      onError={() => console.warn('a web page could not be loaded')}
      renderError={() => (
        <View style={styles.cover}>
          <LoadFailed text={strings('error')} onRetry={() => webView.current?.reload()} />
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#FFFFFF' },
});
