import { WebView } from 'react-native-webview';

/** A page at an address, or one of our own making. */
export type WebPageProps = { address: string; html?: never } | { address?: never; html: string };

/** A page from outside, with its own scripts and storage. */
export const WebPage = ({ address, html }: WebPageProps) => (
  <WebView
    source={html === undefined ? { uri: address } : { html }}
    javaScriptEnabled
    domStorageEnabled
    enableApplePay
    allowsFullscreenVideo
    bounces={false}
    automaticallyAdjustContentInsets={false}
  />
);
