/*
 * Pairs what someone may type with the address that opens, where an empty result means that the
 * link is refused.
 */
import { webLink } from './webPages';

// A port such as 8080 may follow a host, but a colon after a scheme's name may not.
test.each([
  ['https://videos.example/x', 'https://videos.example/x'],
  [' youtube.com/x?v=1 ', 'https://youtube.com/x?v=1'],
  ['videos.example:8080/x', 'https://videos.example:8080/x'],
  ['javascript:alert(1)', ''],
  ['javascript:a.b/x', ''],
  ['JavaScript://a.example/%0Aalert(1)', ''],
  ['data:text/html,<b>a.b</b>', ''],
  ['file:///etc/hosts', ''],
  ['salem@mail.example', ''],
  ['my video', ''],
])('the link "%s" opens "%s"', (typed, opened) => {
  expect(webLink(typed)).toBe(opened);
});
