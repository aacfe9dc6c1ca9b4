/*
 * Checks which links the page for push messages puts into a frame and which it leaves out.
 */
import { showScreen } from '../showInTest';
import { PushNotifactionWebView } from './PushNotifactionWebView';

test.each([
  ['https://example.com/offers', true],
  ['http://example.com', true],
  ['javascript:alert(1)', false],
  ['file:///etc/hosts', false],
  ['kalvora://home', false],
])('a message may open %s: %s', (link, opens) => {
  showScreen(PushNotifactionWebView, { params: { link } });
  // The browser gives `src` back in normalised form, with a slash after a bare host, so the
  // expected link is normalised too.
  expect(document.querySelector('iframe')?.src).toBe(opens ? new URL(link).href : undefined);
});
