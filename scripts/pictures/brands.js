/*
 * Builds SVG marks for five social networks and two payment services and lists them with a file
 * path and an output width. Both helpers return `width` and `svg`, which are spread into the entry
 * beside `file`, and the width is three times the drawing's units.
 */
import { siFacebook, siInstagram, siSnapchat, siWhatsapp, siX } from 'simple-icons';
import { svg } from './drawing.js';

/**
 * The 24-unit mark shrinks to 21.6, and 11.2 on either side centres it in 44. Snapchat passes
 * black, as white would fade on its yellow.
 */
const onDisc = ({ hex, path }, color = '#fff') => ({
  width: 132,
  svg: svg(
    44,
    44,
    `<circle cx="22" cy="22" r="22" fill="#${hex}"/>`,
    `<path transform="translate(11.2 11.2) scale(.9)" fill="${color}" d="${path}"/>`,
  ),
});

/** A payment service's name, set in the app's own type: the open set has no mark of it. */
const name = (text, width, height, { size, baseline, spacing }) => ({
  width: width * 3,
  svg: svg(
    width,
    height,
    `<text x="${width / 2 + spacing / 2}" y="${baseline}" text-anchor="middle"` +
      ` font-family="Alexandria"`,
    ` font-weight="700" font-size="${size}" letter-spacing="${spacing}"` +
      ` fill="#262626">${text}</text>`,
  ),
});

export const pictures = [
  { file: 'PNG/Social/facebookIcon.png', ...onDisc(siFacebook) },
  { file: 'PNG/Social/instgram.png', ...onDisc(siInstagram) },
  { file: 'PNG/Social/snap.png', ...onDisc(siSnapchat, '#000') },
  { file: 'PNG/Social/twitter.png', ...onDisc(siX) },
  { file: 'PNG/Social/whatsapp.png', ...onDisc(siWhatsapp) },
  { file: 'PNG/tabby.png', ...name('tabby', 48, 20, { size: 15.5, baseline: 14, spacing: 0 }) },
  {
    file: 'PNG/NewIcons/tamara.png',
    ...name('tamara', 58, 8.2, { size: 10.2, baseline: 7.8, spacing: 1.6 }),
  },
];
