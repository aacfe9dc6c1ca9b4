/*
 * Builds the style sheet of a gift card as one string, put together once when the module loads.
 * Palette colours go in as they are, and the drawings go in as data addresses made by svgUrl, so
 * the sheet has no picture file to fetch. The grain tiles the whole card, the star lies behind the
 * words, and the two sadu bands dress the ribbon lying or standing. The plain card is a single
 * column with the ribbon in its first row; the illustrated rules below it redraw the grid as three
 * columns of words, ribbon and picture.
 */
import { myColors } from '../../core/theme/palettes';
import { sadu, svgUrl } from './sadu';

const { primary, gold, yellow } = myColors;

/**
 * The noise gives only its opacity: the matrix sets red, green and blue to the fixed .45, .33 and
 * .12 and multiplies alpha by .22, which leaves faint brown specks over the yellow. The box of 200
 * matches the background size of 200px, so a tile is drawn at its own scale.
 */
const grain = svgUrl(
  '0 0 200 200',
  `<filter id="f"><feTurbulence type="fractalNoise" baseFrequency=".8 .5" numOctaves="3"/><feColorMatrix values="0 0 0 0 .45 0 0 0 0 .33 0 0 0 0 .12 0 0 0 .22 0"/></filter><rect width="200" height="200" filter="url(#f)"/>`,
);

/** The outline of an eight-pointed star, pale as a watermark. */
const square = '<path d="M48 0 0 48-48 0 0-48zM44 0 0 44-44 0 0-44z"/>';
/**
 * The square is laid down twice, the second time turned by 45 degrees, which makes the eight
 * points. Its corners lie 48 from the centre in either position, so they stay inside a box that
 * reaches 50 each way. The inner square at 44 gives the double line.
 */
const star = svgUrl(
  '-50 -50 100 100',
  `<g fill="none" stroke="${gold}" stroke-width=".5" opacity=".5">${square}<g transform="rotate(45)">${square}</g></g>`,
);

/** Every size goes by the side of the card. With a picture the ribbon stands beside it. */
export const giftCardStyles = `
* { box-sizing: border-box; margin: 0; }
[hidden] { display: none; }
html { height: 100%; background: #fff; -webkit-text-size-adjust: 100%; }
body { height: 100%; display: grid; place-items: center; }
main {
  width: 100vmin; height: 100vmin; overflow: hidden;
  display: grid; grid: 17vmin minmax(0, 1fr) auto auto / minmax(0, 1fr);
  color: #2b2a22; background: ${grain} 0 0 / 200px, ${yellow};
  font: 4vmin/1.5 Baskerville, Georgia, 'Noto Serif', 'Noto Naskh Arabic', 'Geeza Pro', serif;
}
.ribbon {
  position: relative; align-self: center; height: 9vmin;
  background: ${sadu.lying} center / auto 100%; box-shadow: 0 .6vmin 1.6vmin rgb(60 45 10 / .28);
}
.seal {
  position: absolute; inset: 50% auto auto 50%; width: 15vmin; height: 15vmin;
  transform: translate(-50%, -50%); border: .7vmin solid ${gold}; border-radius: 50%;
  background: ${primary}; fill: ${yellow}; box-shadow: 0 .5vmin 1.4vmin rgb(30 25 5 / .4);
}
.words {
  display: flex; overflow: auto; padding: 1vmin 8vmin 4vmin; text-align: center;
  background: ${star} center / contain no-repeat;
  /* What goes on below fades out. */
  -webkit-mask: linear-gradient(#000 calc(100% - 4vmin), transparent); mask: linear-gradient(#000 calc(100% - 4vmin), transparent);
}
.sheet { width: 100%; margin: auto; }
.sheet p, h1 { overflow-wrap: anywhere; white-space: pre-wrap; unicode-bidi: plaintext; }
p:empty, h1:empty { display: none; }
#PersonName { color: ${primary}; font-size: 1.15em; }
h1 { font-size: 1.7em; line-height: 1.3; font-weight: 600; color: ${primary}; }
#GiftMessage { margin-top: .5em; }
.sender { display: flex; align-items: center; justify-content: center; gap: 2vmin; margin-top: .7em; }
#ProfileImg { width: 11vmin; height: 11vmin; border: .6vmin solid ${gold}; border-radius: 50%; object-fit: cover; }
#SenderName { font-size: 1.1em; }
/* Arabic letters don't lean. */
#PersonName:dir(ltr), #SenderName:dir(ltr) { font-style: italic; }
#VideoContainer { text-align: center; }
#VideoLink {
  display: inline-flex; align-items: center; gap: 2vmin; margin: 1vmin 0 2vmin; padding: 1.6vmin 5vmin;
  border-radius: 9vmin; color: ${yellow}; background: ${primary}; font-size: 3.6vmin; text-decoration: none;
}
#VideoLink::before { content: ''; border: solid transparent; border-width: 1.3vmin 0 1.3vmin 2vmin; border-left-color: ${gold}; }
footer {
  display: flex; justify-content: space-between; gap: 2vmin; padding: 1.6vmin 5vmin;
  color: ${yellow}; background: ${primary}; font-size: 2.9vmin;
}
.illustrated { grid-template: minmax(0, 1fr) auto auto / 54vmin 9vmin minmax(0, 1fr); }
#CardImg { width: 100%; height: 100%; object-fit: cover; grid-area: 1 / 3 / 3 / 4; }
.illustrated .ribbon { grid-area: 1 / 2 / 3 / 3; align-self: stretch; height: auto; background: ${sadu.standing} center / 100%; }
.illustrated .words { grid-area: 1 / 1; padding: 3vmin 3vmin 4vmin 4.5vmin; }
.illustrated #VideoContainer { grid-area: 2 / 1; }
.illustrated footer { grid-area: 3 / 1 / 4 / 4; }
`;
