// The shops and clinics of the market.
import { art, shadow } from './drawing.js';
import { animal, creamWool, grass, palmLeaf, rings } from './scenery.js';
import { counter, fence, land, onDisc, scene, shelf, signs } from './shops.js';
import { bale, camelSaddle, glove, halter, hood, leadRope, perch, sack, saddle } from './stable.js';

/**
 * Saddle tones run from light to dark. The logo of 'saddle-house' uses this same set, so a change
 * here recolours the right-hand saddle of the scene and the logo together.
 */
const chestnut = ['#C9793F', '#9A5426', '#5E2C12'];
const black = ['#6A6465', '#3E393B', '#1E1A1C'];
/**
 * Bales take three tones, light to dark. The scenes with bales set a fresh one beside a dry one,
 * so the two sets need to stay easy to tell apart.
 */
const fresh = ['#C6D983', '#93B552', '#55792B'];
const dry = ['#F8E2A0', '#E8C063', '#B9862F'];
/**
 * Halters and lead ropes take a pair of colours, unlike the three tones of saddles and bales.
 */
const woven = ['#B93A2B', '#F2C14E'];

/**
 * After the pair of ground colours, the arguments run from back to front: a counter comes before
 * the goods on it, and a perch before its eagle. The picture on a sack is placed at (0, 6) from
 * the sack's own middle, so it stays put when the sack moves. In 'herd-depot' the index links
 * three lists: x = 162 has i = 1 and gets the green tones and the goat, so a fourth sack needs an
 * entry in each.
 */
const scenes = {
  'green-pasture': scene(
    ['#BFE3F0', '#F1F9E4'],
    rings(470, 70, [90, 58], '#FFF3C4', 0.6),
    land('farField', 'M0 150C160 110 320 160 600 126', '#B5D67A', '#7FB04C'),
    art('tractor', 452, 150, 130),
    land('field', 'M0 206C200 180 420 214 600 192', '#8CC65C', '#3F8F45'),
    bale(120, 250, 170, fresh),
    bale(200, 292, 170, dry),
    sack(360, 262, 130, ['#8CC65C', '#3F8F45'], art('shamrock', 0, 6, 40)),
    sack(446, 268, 130, ['#E39A5A', '#A85A24'], art('camel', 0, 6, 40)),
    sack(532, 274, 130, ['#F0C877', '#C08A35'], art('sheaf-of-rice', 0, 6, 40)),
  ),
  'saddle-house': scene(
    ['#F2DDBB', '#D9AE76'],
    '<path d="M0 34H600" stroke="#8A5226" stroke-width="8"/>',
    halter(86, 104, 130, woven),
    leadRope(196, 104, 110, ['#2F6FA8', '#F7EEDC']),
    halter(404, 104, 130, ['#1B7D42', '#F7EEDC']),
    leadRope(514, 104, 110, ['#8E2321', '#F2C14E']),
    counter(262, 40),
    saddle(118, 218, 160, black),
    camelSaddle(300, 204, 190),
    saddle(482, 218, 160, chestnut),
  ),
  'falcon-perch': scene(
    ['#F9C58A', '#FDE6BE'],
    rings(300, 110, [170, 120, 74], '#FFF8DC', 0.4),
    land('dune', 'M0 214C160 150 340 236 600 180', '#EDBE78', '#C98B45'),
    shadow(150, 318, 150, 24),
    perch(150, 252, 140),
    art('eagle', 150, 142, 150),
    shadow(450, 318, 150, 24),
    perch(450, 252, 140),
    art('eagle', 450, 142, 150, { flip: true }),
    hood(300, 250, 130),
  ),
  'herd-depot': scene(
    ['#DDE7EE', '#B4C6D3'],
    shelf(78, ['bucket', 'bell', 'lotion-bottle', 'sponge', 'toolbox', 'soap', 'bucket']),
    shelf(164, ['package', 'package', 'bucket', 'package', 'bell', 'package', 'package']),
    counter(290, 20),
    [70, 162, 254].map((x, i) =>
      sack(
        x,
        246,
        128,
        [
          ['#E39A5A', '#A85A24'],
          ['#6FB98A', '#2A7A4F'],
          ['#F2B84B', '#C9781F'],
        ][i],
        art(['camel', 'goat', 'rooster'][i], 0, 6, 40),
      ),
    ),
    bale(382, 262, 140, fresh),
    bale(512, 262, 140, dry),
  ),
  'desert-keepsakes': scene(
    ['#FBE3D2', '#EFB99A'],
    palmLeaf(-20, 40, 140, 20, '#DE9F7C'),
    palmLeaf(620, 40, 140, 160, '#DE9F7C'),
    counter(252, 40),
    art('wrapped-gift', 120, 196, 150),
    art('carousel-horse', 300, 170, 200),
    art('wrapped-gift', 470, 196, 150, { flip: true }),
    glove(556, 210, 110),
  ),
  'oasis-clinic': scene(
    ['#C9ECF2', '#F3FBF7'],
    land('lawn', 'M0 236C200 214 400 240 600 226', '#A6D98A', '#4F9F58'),
    art('palm-tree', 70, 152, 180),
    art('palm-tree', 540, 160, 160),
    art('hospital', 300, 146, 240),
    animal('ewe', 170, 318, 110, { colors: creamWool, warm: true, flip: true }),
    animal('camel', 450, 322, 150),
  ),
  'caravan-vets': scene(
    ['#F9D29C', '#FFF1CF'],
    rings(120, 90, [90, 58], '#FFF8DC', 0.5),
    land('sand', 'M0 204C180 160 380 220 600 176', '#EDBE78', '#C98B45'),
    fence(196),
    art('ambulance', 230, 232, 200, { flip: true }),
    animal('horse', 450, 318, 170),
    grass(40, 326, 26, '#A98A45'),
  ),
};

/**
 * The keys are the same seven as in scenes; keep both tables in step when a shop is added or
 * renamed. Motifs are centred near (72, 70) at sizes of 90 to 96, so that the logos look equally
 * heavy. Apart from the stethoscope, each motif also appears in its shop's scene.
 */
const logos = {
  'green-pasture': onDisc(['#D8EFA9', '#5E9A3C'], art('shamrock', 72, 70, 94)),
  'saddle-house': onDisc(['#FBE3BE', '#C98A4C'], saddle(72, 70, 90, chestnut)),
  'falcon-perch': onDisc(['#FFE3B0', '#C9783A'], hood(72, 74, 92)),
  'herd-depot': onDisc(['#CFE0EC', '#4C7896'], art('package', 72, 70, 92)),
  'desert-keepsakes': onDisc(['#FFDCD0', '#D9795A'], art('carousel-horse', 72, 70, 96)),
  'oasis-clinic': onDisc(['#D6F3F2', '#2E93A6'], art('stethoscope', 72, 70, 90)),
  'caravan-vets': onDisc(['#FFF0D2', '#E0A04C'], art('ambulance', 72, 70, 96)),
};

export const pictures = signs(scenes, logos);
