/*
 * Parses the page that giftCardPage returns and checks what a browser would make of it, instead of
 * comparing strings. The cases cover typed text that looks like markup, links that can't be
 * watched, and which pictures appear under which switches.
 */
import type { Routes } from '../../core/routing/routes';
import { giftCardPage } from './giftCardPage';

const show = (card: Routes['GiftSticker']) => {
  // A document parsed this way doesn't run its scripts, so the cases below can look for script
  // elements without setting them off.
  const page = new DOMParser().parseFromString(giftCardPage(card), 'text/html');
  return {
    page,
    text: (id: string) => page.getElementById(id)?.textContent,
    source: (id: string) => page.getElementById(id)?.getAttribute('src'),
  };
};

test('words stand on the card as they were typed, whatever they hold', () => {
  // Holds what could end a style block, an attribute or an element, along with an entity, a line
  // break and Arabic. It must come back letter for letter.
  const typed = '</style>"\'&amp;\\ <img src=x onerror="alert(1)">\n<script>alert(1)</script> عيد';
  const { page, text } = show({
    recipientName: typed,
    messageSubject: typed,
    message: typed,
    yourName: typed,
    video: 'https://videos.example/"onclick="alert(1)',
    images: [{ path: 'a', mime: '"><script>', data: '"><script>' }],
    addImageToCard: true,
    profileData: { id: 1, image: '"><script>' },
    enableProfileImg: true,
  });

  for (const id of ['PersonName', 'GiftMessageSubject', 'GiftMessage', 'SenderName']) {
    expect(text(id)).toBe(typed);
  }
  // Words are kept as text, so none of them may have become an element or a handler. The quote in
  // the link must likewise stay inside its href.
  expect(page.querySelectorAll('script, [onerror], [onclick]')).toHaveLength(0);
  expect(page.getElementById('VideoLink')!.getAttribute('href')).toBe(
    'https://videos.example/"onclick="alert(1)',
  );
});

test.each(['', 'javascript:alert(1)'])('there is nothing to watch for "%s"', (video) => {
  const { page } = show({ video });
  // Not even a text node may be left, so a link that is refused has to come out as an empty string
  // and not as the word "undefined".
  expect(page.getElementById('VideoContainer')!.childNodes).toHaveLength(0);
});

const images = [{ path: 'a.jpg', mime: 'image/png', data: 'Zmlyc3Q=' }];
const profileData = { id: 1, image: 'https://pictures.example/salem' };

/**
 * The address expected for the photo is built from the mime and data above. The portrait keeps its
 * web address.
 */
const [photo, face] = ['data:image/png;base64,Zmlyc3Q=', profileData.image];

test.each([
  ['both', { addImageToCard: true, enableProfileImg: true }, photo, face],
  ['neither', { addImageToCard: false, enableProfileImg: false }, '', ''],
  ['none of a file on the phone', { addImageToCard: true, images: [{ path: 'a.jpg' }] }, '', ''],
])('pictures: %s', (_which, card, picture, portrait) => {
  // The case is spread last, so its own images replace the shared ones. That is how the third case
  // gets a picture with a path and no data.
  const { source } = show({ images, profileData, ...card });
  expect([source('CardImg'), source('ProfileImg')]).toEqual([picture, portrait]);
});
