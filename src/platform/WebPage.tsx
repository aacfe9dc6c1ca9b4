import { WebView } from 'react-native-webview';

/** A page at an address, or one of our own making. */
export type WebPageProps = (
  { address: string; html?: never } | { address?: never; html: string }
) & {
  /** What a screen reader calls it. */
  title?: string;
  /** Whether the page at an address says in its element "status" how things went. */
  hasStatus?: (address: string) => boolean;
  /** Gets what it says. */
  onStatus?: (status: string) => void;
};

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
