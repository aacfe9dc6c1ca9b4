// The offers on the home page, in both languages: in Arabic the whole picture is mirrored.
import { art, cream, fade, gold, shadow, sign, svg } from './drawing.js';
import { bowl, dates, grill, powder, rice, saffron } from './dishes.js';
import { chicken, skewer, steak } from './meat.js';
import { animal, crate, creamWool, lantern, rings, roast, scores, stall, wood } from './scenery.js';
import { fish, ice } from './seafood.js';
import { bale, sack } from './stable.js';

/** The marks around it make a line begin on the right even if it begins or ends with a number. */
const rightToLeft = (line) => `\u200F${line}\u200F`;

/**
 * A single Arabic letter is enough to have the line wrapped in marks, so '30 دقيقة' keeps its
 * number on the right. The line goes into the markup as it is and must not contain & or <.
 */
const text = (line, x, y, size, { color = '#fff', weight = 700, anchor = 'middle' } = {}) =>
  `<text x="${x}" y="${y}" font-family="Alexandria" font-weight="${weight}" font-size="${size}"` +
  ` fill="${color}" text-anchor="${anchor}">` +
  `${/[\u0600-\u06FF]/.test(line) ? rightToLeft(line) : line}</text>`;

/**
 * The matrix maps x to width - x: in a picture 960 wide, what stood at 722 stands at 238. Only
 * drawings belong in here, as letters would come out reversed.
 */
const mirrored = (width, content) => [
  '<g transform="matrix(-1 0 0 1 ',
  width,
  ' 0)">',
  content,
  '</g>',
];

const WIDTH = 960;
const HEIGHT = 540;
/**
 * The space between the words and the side of the picture: English begins at 56, Arabic at 960 -
 * 56 = 904.
 */
const EDGE = 56;

/** Lines of a title and a note below them, in the middle of the height. */
function words({ title, note, size = 70 }, x, anchor) {
  const step = size * 1.2;
  // The block is the title's lines plus 70 for the note, centred in the height; 0.95 of the size
  // then leads from the top of a line down to its baseline. For two lines of size 84, a step is
  // 100.8 and the first baseline (540 - 201.6 - 70) / 2 + 79.8 = 214.
  const first = (HEIGHT - title.length * step - 70) / 2 + size * 0.95;
  // The note hangs from the last line of the title, not the first, so it moves down with longer
  // titles: in the same example the last baseline is 314.8 and the note's 402.
  const last = first + (title.length - 1) * step;
  return [
    title.map((line, i) => text(line, x, first + i * step, size, { anchor })),
    text(note, x, last + size * 0.3 + 62, 40, { anchor, color: '#FFE3A0', weight: 500 }),
  ];
}

/**
 * Comes first in its scene, so that the scooter and the package lie over the strokes.
 */
const speed =
  '<path d="M572 346H628M552 388H614M576 430H630" stroke="#fff" stroke-width="9"' +
  ' stroke-linecap="round" opacity=".4"/>';

/**
 * The key becomes part of the file's name. Positions are those of the English picture, with the
 * art on the right and the words on the left; the Arabic one is derived from them, so nothing is
 * placed twice. Within a scene, later pieces cover earlier ones, as the skewers do the grill. The
 * size is set for each language because the lines differ in length, and one left out would be 70.
 * Lines don't wrap: a longer title needs a smaller size or another line.
 */
const offers = {
  'weekend-grill': {
    colors: ['#9A3A1E', '#3A120C'],
    art: [
      art('fire', 640, 150, 170),
      art('fire', 800, 150, 170),
      art('fire', 722, 126, 216),
      grill(722, 262, 390),
      skewer(718, 226, 340, ['meat', 'onion', 'pepper', 'meat', 'tomato', 'meat', 'pepper']),
      skewer(728, 266, 360, ['chicken', 'tomato', 'chicken', 'pepper', 'chicken', 'onion']),
    ],
    en: { title: ['Weekend', 'grill'], note: 'Boxes from 89', size: 84 },
    ar: { title: ['شواء نهاية', 'الأسبوع'], note: 'صناديق تبدأ من 89', size: 80 },
  },
  sacrifice: {
    colors: ['#D98B3C', '#8A4318'],
    art: [
      art('crescent-moon', 850, 96, 100),
      animal('ram', 736, 470, 390, { colors: creamWool, warm: true }),
    ],
    en: { title: ['Your sacrifice,', 'your way'], note: 'Choose, cut, deliver', size: 66 },
    ar: { title: ['أضحيتك', 'كما تحب'], note: 'اختر، قطّع، نوصّل', size: 88 },
  },
  'sea-catch': {
    colors: ['#2F9DB8', '#0F4A66'],
    art: [
      ice(730, 400, 400, 130),
      fish('kingFish', 728, 200, 370, { turn: -8 }),
      fish('hamour', 730, 314, 340),
      art('shrimp', 606, 420, 120),
      art('lemon', 850, 420, 84),
    ],
    en: { title: ['Fresh from', 'the sea'], note: 'Every morning', size: 78 },
    ar: { title: ['طازج من', 'البحر'], note: 'كل صباح', size: 92 },
  },
  vip: {
    colors: ['#7A3C86', '#2E1240'],
    art: [
      art('wrapped-gift', 728, 346, 290),
      art('crown', 728, 150, 190),
      art('sparkles', 880, 150, 90),
      art('sparkles', 580, 250, 70, { flip: true }),
    ],
    en: {
      title: ['Be one of our', 'special', 'customers'],
      note: 'Free delivery all year',
      size: 66,
    },
    ar: { title: ['كن من عملائنا', 'المميزين'], note: 'توصيل مجاني طوال العام', size: 68 },
  },
  'thirty-minutes': {
    colors: ['#2A9A5C', '#0B4C24'],
    art: [
      speed,
      art('motor-scooter', 744, 310, 340, { flip: true }),
      art('package', 668, 246, 150),
      art('stopwatch', 860, 104, 130),
    ],
    en: { title: ['At your door', 'in 30 minutes'], note: 'Meat, fish and groceries', size: 64 },
    ar: { title: ['عند بابك خلال', '30 دقيقة'], note: 'لحوم وأسماك وبقالة', size: 70 },
  },
  'post-ad': {
    colors: ['#C98A1B', '#6E3F0C'],
    art: [
      animal('ewe', 836, 476, 230, { colors: creamWool, warm: true, flip: true }),
      animal('camel', 712, 476, 350, { warm: true, flip: true }),
    ],
    en: { title: ['Sell your', 'animals here'], note: 'Your ad is free', size: 66 },
    ar: { title: ['بع حلالك', 'من هنا'], note: 'إعلانك مجاني', size: 96 },
  },
  'open-store': {
    colors: ['#3D6FA8', '#1B2F5C'],
    art: [
      animal('goat', 838, 476, 190, { flip: true }),
      '<g transform="translate(486 70) scale(.38)">',
      stall(),
      '</g>',
    ],
    en: { title: ['Open your', 'own store'], note: 'In the livestock market', size: 72 },
    ar: { title: ['افتح متجرك', 'الخاص'], note: 'في سوق المواشي', size: 86 },
  },
  'feed-week': {
    colors: ['#5E9A3C', '#234D1B'],
    art: [
      bale(810, 372, 250, ['#F8E2A0', '#E8C063', '#B9862F']),
      sack(660, 330, 300, ['#8CC65C', '#3F8F45'], art('shamrock', 0, 6, 40)),
    ],
    en: { title: ['Feed week'], note: 'Alfalfa 20% cheaper', size: 84 },
    ar: { title: ['أسبوع', 'الأعلاف'], note: 'خصم 20% على البرسيم', size: 92 },
  },
  'vet-at-home': {
    colors: ['#2E93A6', '#12455E'],
    art: [
      animal('ewe', 890, 476, 170, { colors: creamWool, warm: true }),
      art('ambulance', 690, 340, 320, { flip: true }),
    ],
    en: { title: ['The vet comes', 'to you'], note: 'Within three hours', size: 66 },
    ar: { title: ['الطبيب البيطري', 'يأتي إليك'], note: 'خلال ثلاث ساعات', size: 58 },
  },
};

const offer = ({ colors, art: scene }, language, message) => {
  // From back to front: ground, rings, a darker floor, the shadow, then the goods. The floor's
  // path names no fill, so it is black, and its opacity of .14 only dims the ground beneath.
  const drawing = [
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>`,
    rings(720, 260, [330, 250, 170], '#fff', 0.07),
    `<path d="M0 452Q${WIDTH / 2} 400 ${WIDTH} 440V${HEIGHT}H0Z" opacity=".14"/>`,
    shadow(728, 476, 440, 56, 0.45),
    scene,
  ];
  // The words stay outside the mirrored group and change sides by their x and anchor instead. The
  // marks around an Arabic line don't change the direction of the text element, so 'end' still
  // means its right edge, and the lines align at 904.
  return svg(
    WIDTH,
    HEIGHT,
    fade('ground', ...colors),
    language === 'ar' ? mirrored(WIDTH, drawing) : drawing,
    language === 'ar' ? words(message, WIDTH - EDGE, 'end') : words(message, EDGE, 'start'),
  );
};

const UPRIGHT = { width: 900, height: 1200 };
/**
 * A mirrored picture keeps its centre, 900 - 450 = 450, so the words of a pop-up need no other
 * place in Arabic.
 */
const MIDDLE = UPRIGHT.width / 2;

/**
 * The order of the art does the packing: goods come first, then the crate that hides their lower
 * parts, then the sign and the bowls in front of it. Words reach down to about y 412, so large
 * goods belong below that. The line between title and note may be left out, as for the family box.
 */
const popUps = {
  'welcome-offer': {
    colors: ['#2A8A52', '#0B4C24'],
    art: [
      art('pineapple', 170, 640, 290),
      art('leafy-green', 350, 640, 260),
      art('broccoli', 520, 640, 240),
      art('watermelon', 720, 640, 280),
      art('carrot', 140, 810, 200),
      steak(330, 830, 290, { turn: -10 }),
      chicken(560, 800, 330, 'roasted'),
      art('tomato', 770, 830, 180),
      crate(70, 890, 760, 210),
      sign(388, 932, 124, { hornColor: '#8A5528' }),
      fish('hamour', 236, 1076, 320),
      art('lemon', 424, 1110, 100),
      bowl(690, 1040, 230, 'brass', dates),
    ],
    en: { title: '20% off', line: 'your first order', note: 'Only this week' },
    ar: { title: 'خصم 20%', line: 'على أول طلب', note: 'هذا الأسبوع فقط' },
  },
  'family-box': {
    colors: ['#14705A', '#0A2F3A'],
    art: [
      lantern(120, 60, 110),
      lantern(780, 60, 110),
      art('crescent-moon', MIDDLE, 120, 130),
      rice(MIDDLE, 836, 736, 'white'),
      shadow(MIDDLE, 750, 460, 80, 0.35),
      art('meat-on-bone', MIDDLE, 640, 460, { colors: roast, turn: -45, warm: true }),
      scores(MIDDLE, 640, 460, '#5F2C12'),
      crate(70, 890, 760, 210),
      sign(388, 932, 124, { hornColor: '#8A5528' }),
      bowl(200, 1030, 250, 'brass', dates),
      bowl(700, 1030, 250, 'brass', saffron),
      bowl(450, 1080, 200, 'clay', powder('#F8C33A', '#D98A14')),
    ],
    en: { title: 'The family box', note: 'Lamb, rice and spices for ten' },
    ar: { title: 'صندوق العائلة', note: 'لحم وأرز وبهارات لعشرة أشخاص' },
  },
  'market-opening': {
    colors: ['#3D6FA8', '#1B2F5C'],
    art: [
      animal('camel', 620, 1000, 500, { warm: true }),
      animal('ewe', 250, 1090, 360, { colors: creamWool, warm: true, flip: true }),
      animal('goat', 660, 1120, 330),
    ],
    en: { title: 'Open now', line: 'the livestock market', note: 'Camels, sheep, goats and birds' },
    ar: { title: 'مفتوح الآن', line: 'سوق المواشي', note: 'إبل وأغنام وماعز وطيور' },
  },
  'free-ad': {
    colors: ['#C4552D', '#4A1420'],
    art: [
      art('loudspeaker', 610, 660, 330),
      animal('ram', 330, 1110, 520, { colors: creamWool, warm: true }),
      animal('rooster', 730, 1110, 230),
    ],
    en: { title: 'Free', line: 'your first ad', note: 'Pictures and a video included' },
    ar: { title: 'مجاناً', line: 'إعلانك الأول', note: 'مع الصور والفيديو' },
  },
};

/**
 * With a line, the title stands at 196 in size 146 and the line at 330. Without one, the title
 * drops to 310 in size 96, which leaves the top free for the moon and lanterns of the family box.
 * The note is at 412 either way.
 */
const popUp = ({ colors, art: goods }, language, { title, line, note }) => {
  // Rings and shadow come before the goods, which would otherwise be veiled by them.
  const drawing = [
    rings(MIDDLE, 760, [430, 320], '#fff', 0.08),
    shadow(MIDDLE, 1120, 880, 90, 0.5),
    goods,
  ];
  return svg(
    UPRIGHT.width,
    UPRIGHT.height,
    wood,
    fade('ground', ...colors),
    `<rect width="${UPRIGHT.width}" height="${UPRIGHT.height}" fill="url(#ground)"/>`,
    language === 'ar' ? mirrored(UPRIGHT.width, drawing) : drawing,
    line
      ? [text(title, MIDDLE, 196, 146, { color: gold }), text(line, MIDDLE, 330, 76)]
      : text(title, MIDDLE, 310, 96, { color: gold }),
    text(note, MIDDLE, 412, 46, { color: cream, weight: 500 }),
  );
};

/**
 * Each entry gives two files, such as vip-en.webp and vip-ar.webp. Both languages must be there: a
 * missing one would reach the drawing function as undefined and throw when its title is taken out.
 * The look is spread last, so it can add a width or quality and also override what is set above
 * it.
 */
const inBothLanguages = (group, draw, look) =>
  Object.entries(group).flatMap(([name, picture]) =>
    ['en', 'ar'].map((language) => ({
      file: `../../server/pictures/banners/${name}-${language}.webp`,
      svg: draw(picture, language, picture[language]),
      opaque: true,
      ...look,
    })),
  );

/**
 * Nine offers and four pop-ups make 26 files. Only the pop-ups set a quality of their own; the
 * offers leave it to whatever reads this list.
 */
export const pictures = [
  ...inBothLanguages(offers, offer, { width: WIDTH }),
  ...inBothLanguages(popUps, popUp, { width: UPRIGHT.width, quality: 44 }),
];
