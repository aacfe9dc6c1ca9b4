/*
 * Checks which addresses `contactLinks` makes of the contact details.
 */
import { contactLinks } from './contactLinks';

const addresses = (info: Parameters<typeof contactLinks>[0]) =>
  contactLinks(info).map(({ address }) => address);

test('only web pages and the chat open, and only those that the server names', () => {
  expect(
    addresses({
      'social.snapchat': 'snapchat.example/kalvora',
      'social.facebook': 'https://facebook.example/kalvora',
      'social.twitter': 'javascript:alert(1)',
      'contactus.free-call': '+971 (0) 800-555',
    }),
  ).toEqual([
    'https://facebook.example/kalvora',
    'https://snapchat.example/kalvora',
    'whatsapp://send?text=&phone=9710800555',
  ]);
  // A text without digits leaves no number to write to, so no link is made.
  expect(addresses({ 'contactus.free-call': 'soon' })).toEqual([]);
});
