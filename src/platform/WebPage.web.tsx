import type { WebPageProps } from './WebPage';

const style = { flex: 1, border: 0 };

export const WebPage = ({ address, html }: WebPageProps) => (
  <iframe
    // Not as srcDoc: that would share the app's storage with the page.
    src={address ?? `data:text/html;charset=utf-8,${encodeURIComponent(html)}`}
    title={address}
    style={style}
    allow="payment; autoplay; encrypted-media; fullscreen"
  />
);
