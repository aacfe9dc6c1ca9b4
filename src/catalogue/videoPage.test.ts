/*
 * Checks how links to videos become links to the player, and which links get a page at all. The
 * hosts come from the build settings, so the cases hold for whatever is configured there.
 */
import { buildSettings } from '../core/buildSettings';
import { embedLink, videoPage } from './videoPage';

const { videoMobileHost: mobile, videoDesktopHost: desktop } = buildSettings;

// The last case has the mobile host twice: only the first is replaced, so an address inside the
// query stays as it was.
test.each([
  [`https://${mobile}/watch?v=lamb`, `https://${desktop}/embed/lamb`],
  [`https://${desktop}/watch?v=lamb&t=5`, `https://${desktop}/embed/lamb&t=5`],
  [`https://${desktop}/embed/lamb`, `https://${desktop}/embed/lamb`],
  ['https://videos.example/lamb', 'https://videos.example/lamb'],
  [`https://${mobile}/to?next=${mobile}`, `https://${desktop}/to?next=${mobile}`],
])('%s plays at %s', (video, player) => {
  expect(embedLink(video)).toBe(player);
});

test('a link stays inside its attribute', () => {
  // Unescaped, the quote would end the src attribute and the script would become an element of its
  // own. Parsing the page proves that the attribute still gives the whole link back.
  const page = videoPage('https://videos.example/?a=1&b="><script>alert(1)</script>')!;
  const frame = new DOMParser().parseFromString(page, 'text/html').querySelector('iframe')!;
  expect(frame.getAttribute('src')).toBe(
    'https://videos.example/?a=1&b="><script>alert(1)</script>',
  );
  expect(page).not.toContain('<script>');
});

test.each([undefined, '', 'javascript:alert(1)', 'file:///etc/hosts'])(
  'there is no page for %s',
  (video) => {
    expect(videoPage(video)).toBeUndefined();
  },
);
