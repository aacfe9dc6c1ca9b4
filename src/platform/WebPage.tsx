import { WebView } from 'react-native-webview';

/** A page from outside, with its own scripts and storage. */
export const WebPage = ({ address }: { address: string }) => (
  <WebView source={{ uri: address }} javaScriptEnabled domStorageEnabled enableApplePay />
);
