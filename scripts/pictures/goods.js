// What the shops and clinics of the market sell, each in the studio of the other products.
import { art, shadow } from './drawing.js';
import { bowl, powder } from './dishes.js';
import { files, on } from './products.js';
import { animal, creamWool } from './scenery.js';
import {
  bale,
  camelSaddle,
  glove,
  halter,
  hood,
  hoof,
  leadRope,
  mineralLick,
  perch,
  sack,
  saddle,
  saddlePad,
} from './stable.js';

/**
 * The x on which single goods and their shadows are centred; pairs are placed around it by hand.
 */
const MIDDLE = 228;

/** Something large on the table. */
const alone = (thing, width = 330) => [shadow(MIDDLE, 428, width, 56, 0.42), thing];

/**
 * The emblem's 0, 6 and 40 are not on the picture's scale, unlike the sack's 258 and 350, so they
 * stay as they are when the sack moves. `options` go on to `art`, which is how the ewe gets her
 * cream wool.
 */
const fullSack = (colors, name, options) =>
  alone(sack(MIDDLE, 258, 350, colors, art(name, 0, 6, 40, options)));

/**
 * Three shades from light to dark, the order kept in `black`, `dry` and `fresh` as well. The large
 * saddle and the small one in the riders' box share this list, so a change shows in both.
 */
const chestnut = ['#C9793F', '#9A5426', '#5E2C12'];
const black = ['#6A6465', '#3E393B', '#1E1A1C'];
const dry = ['#F8E2A0', '#E8C063', '#B9862F'];
const fresh = ['#C6D983', '#93B552', '#55792B'];
/**
 * Two colours and not three, for the halter alone.
 */
const woven = ['#B93A2B', '#F2C14E'];

/**
 * The first argument of `on` names the ground, the rest is what stands on it, in painting order: a
 * shadow comes before its thing, and small extras follow the large piece they overlap. The second
 * argument of `alone` is the shadow's width, fitted to the thing, from 220 for a bottle to 430 for
 * the gift. In 'x-ray' the filter may follow the bone that uses it, as SVG finds it by id. Its
 * rows weigh red, green and blue alike, which removes the bone's own colours and leaves a bluish
 * tint: white gives 0.7, 1 and 1.3, the last held at 1.
 */
const goods = {
  lucerne: on(
    'green',
    alone(sack(MIDDLE - 30, 236, 320, ['#8CC65C', '#3F8F45'], art('shamrock', 0, 6, 40))),
    bowl(338, 364, 170, 'clay', powder('#7FA65A', '#4C7A2F')),
  ),
  barley: on(
    'sand',
    alone(sack(MIDDLE - 30, 236, 320, ['#F0C877', '#C08A35'], art('sheaf-of-rice', 0, 6, 40))),
    bowl(338, 364, 170, 'clay', powder('#F3D58C', '#C99A45')),
  ),
  'camel-feed': on('sand', fullSack(['#E39A5A', '#A85A24'], 'camel')),
  'sheep-feed': on('green', fullSack(['#6FB98A', '#2A7A4F'], 'ewe', { colors: creamWool })),
  'poultry-feed': on('cream', fullSack(['#F2B84B', '#C9781F'], 'rooster')),
  'mineral-lick': on('rose', alone(mineralLick(MIDDLE, 250, 330))),
  hay: on('green', alone(bale(MIDDLE, 300, 380, fresh), 420)),
  straw: on('sand', alone(bale(MIDDLE, 300, 380, dry, '#3D6FA8'), 420)),

  saddle: on('cream', alone(saddle(MIDDLE, 246, 370, chestnut))),
  'black-saddle': on('cream', alone(saddle(MIDDLE, 246, 370, black))),
  'camel-saddle': on('sand', alone(camelSaddle(MIDDLE, 262, 360), 380)),
  halter: on('green', alone(halter(MIDDLE, 240, 370, woven), 260)),
  'lead-rope': on('green', alone(leadRope(MIDDLE, 268, 360, ['#2F6FA8', '#F7EEDC']), 340)),
  'saddle-pad': on('cream', alone(saddlePad(MIDDLE, 250, 360), 360)),

  'grooming-set': on(
    'sea',
    alone(art('bucket', 250, 250, 300), 420),
    art('lotion-bottle', 120, 320, 190),
    art('sponge', 336, 372, 150),
  ),
  shampoo: on('sea', alone(art('lotion-bottle', MIDDLE, 262, 330), 220)),
  sponge: on('sea', alone(art('sponge', MIDDLE, 290, 290), 300)),
  soap: on('cream', alone(art('soap', MIDDLE, 290, 290), 300)),
  bucket: on('sea', alone(art('bucket', MIDDLE, 266, 320), 280)),
  'first-aid': on(
    'rose',
    alone(art('toolbox', MIDDLE, 290, 330), 360),
    art('adhesive-bandage', 330, 372, 130),
  ),
  bell: on('sand', alone(art('bell', MIDDLE, 268, 310), 240)),

  'falcon-hood': on('sand', alone(hood(MIDDLE, 262, 350), 260)),
  'falcon-perch': on(
    'sand',
    shadow(MIDDLE, 440, 220, 44, 0.4),
    perch(MIDDLE, 342, 250),
    art('eagle', MIDDLE, 168, 210),
  ),
  'feather-toy': on(
    'sea',
    alone(art('feather', 180, 262, 260, { turn: -24 }), 320),
    art('feather', 276, 262, 260, { turn: 20, flip: true }),
    art('knot', MIDDLE, 376, 100),
  ),
  'falcon-glove': on('sand', alone(glove(MIDDLE, 252, 350), 240)),

  vaccination: on('sea', alone(art('syringe', MIDDLE, 270, 310), 300)),
  examination: on('sea', alone(art('stethoscope', MIDDLE, 270, 320), 300)),
  'home-visit': on('sea', alone(art('ambulance', MIDDLE, 290, 350), 380)),
  laboratory: on(
    'sea',
    alone(art('microscope', 256, 260, 320), 380),
    art('test-tube', 110, 336, 160),
  ),
  'x-ray': on(
    'sea',
    alone('<rect x="88" y="110" width="280" height="310" rx="26" fill="#16243A"/>', 330),
    art('bone', MIDDLE, 266, 220, { filter: 'film' }),
    '<filter id="film"><feColorMatrix values=".2 .2 .2 0 .1 .3 .3 .3 0 .1 .4 .4 .4 0 .1 0 0 0 .9 0"/></filter>',
  ),
  dentist: on('sea', alone(art('horse-face', 210, 248, 330), 340), art('tooth', 350, 366, 120)),
  hooves: on('green', alone(hoof(MIDDLE, 256, 340), 320)),

  'wooden-horse': on('rose', animal('carousel-horse', MIDDLE, 432, 370)),
  'riders-box': on(
    'rose',
    alone(art('wrapped-gift', 250, 254, 330), 430),
    saddle(122, 356, 170, chestnut),
  ),
};

/**
 * The keys of `goods` are the one name an entry hands to `files`, so renaming a key changes what
 * is passed on for that picture.
 */
export const pictures = files(goods);
