/*
 * Composes the larger pictures out of lucide icons and the app's own animals. Each call of scene
 * gives the width of its layout and then the pieces in painting order, so a later piece covers an
 * earlier one. Positions and sizes are units of that width and scale with the width asked for; the
 * height does not scale anything, so a drawing's size should keep the proportions of its layout.
 * Two pieces of one scene must not share both corner and size, since these form the React key.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Beef from 'lucide-react-native/icons/beef';
import Calendar from 'lucide-react-native/icons/calendar';
import Check from 'lucide-react-native/icons/check';
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import Crown from 'lucide-react-native/icons/crown';
import Gift from 'lucide-react-native/icons/gift';
import Ham from 'lucide-react-native/icons/ham';
import HandHeart from 'lucide-react-native/icons/hand-heart';
import Moped from 'lucide-react-native/icons/moped';
import Package from 'lucide-react-native/icons/package';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Star from 'lucide-react-native/icons/star';
import Truck from 'lucide-react-native/icons/truck';
import Wind from 'lucide-react-native/icons/wind';

import { scene } from './scene';
import { cow, ram, sheep } from './signs';

/**
 * The three pieces share the middle line x = 70: 0 + 140 / 2, 16 + 108 / 2 and 38 + 64 / 2. A line
 * of 8 on a piece of 64 becomes a strokeWidth of 8 * 24 / 64 = 3 on the icon's own grid.
 */
export const bigCheck = scene(
  140,
  { art: Circle, at: [0, 0], size: 140, tone: 'ground', fill: 'tone' },
  { art: Circle, at: [16, 16], size: 108, fill: 'tone' },
  { art: Check, at: [38, 40], size: 64, tone: 'white', line: 8 },
);

/**
 * The small disc and its check share the centre (154, 122): 128 + 26 and 139 + 15 across, 96 + 26
 * and 107 + 15 down. Move them together. The stars turn to the main colour when no color2 is
 * given.
 */
export const orderPlaced = scene(
  220,
  { art: Circle, at: [20, 0], size: 180, tone: 'ground', fill: 'tone' },
  { art: Package, at: [58, 34], size: 104, fill: 'white' },
  { art: Circle, at: [128, 96], size: 52, fill: 'tone' },
  { art: Check, at: [139, 107], size: 30, tone: 'white', line: 4 },
  { art: Star, at: [30, 20], size: 20, tone: 'second', fill: 'tone' },
  { art: Star, at: [176, 38], size: 26, tone: 'second', fill: 'tone' },
  { art: Star, at: [24, 118], size: 14, tone: 'second', fill: 'tone' },
);

export const emptyCart = scene(
  200,
  { art: Circle, at: [20, 0], size: 160, tone: 'ground', fill: 'tone' },
  { art: ShoppingCart, at: [50, 34], size: 96 },
  { art: Sparkles, at: [118, 14], size: 28, tone: 'second' },
);

/**
 * The star has to follow the crown, or the crown's fill would hide it. Both are centred on x =
 * 120, and the two side icons stand 82 units to either side, at 38 and 202.
 */
export const vipBanner = scene(
  240,
  { art: Circle, at: [55, 0], size: 130, tone: 'ground', fill: 'tone' },
  { art: Crown, at: [76, 18], size: 88, tone: 'second', fill: 'tone' },
  { art: Star, at: [107, 52], size: 26, tone: 'white', fill: 'tone' },
  { art: BadgePercent, at: [14, 56], size: 48, fill: 'white' },
  { art: Gift, at: [178, 56], size: 48, fill: 'white' },
);

/**
 * The discs are centred at 40, 140 and 240, and the arrows midway between them at 90 and 190. Each
 * arrow is 24 wide in a gap of 20, so its box overlaps the discs by 2 at both ends.
 */
export const pointsToOrders = scene(
  280,
  { art: Circle, at: [0, 0], size: 80, tone: 'ground', fill: 'tone' },
  { art: Star, at: [22, 20], size: 36, tone: 'second', fill: 'tone' },
  { art: ArrowRight, at: [78, 28], size: 24 },
  { art: Circle, at: [100, 0], size: 80, tone: 'ground', fill: 'tone' },
  { art: ShoppingCart, at: [121, 21], size: 38 },
  { art: ArrowRight, at: [178, 28], size: 24 },
  { art: Circle, at: [200, 0], size: 80, tone: 'ground', fill: 'tone' },
  { art: Gift, at: [221, 20], size: 38 },
);

export const expressRider = scene(
  96,
  { art: Circle, at: [16, 0], size: 76, tone: 'ground', fill: 'tone' },
  { art: Moped, at: [28, 14], size: 56 },
  { art: Wind, at: [2, 24], size: 22, tone: 'second' },
);

export const deliveryVan = scene(
  80,
  { art: Circle, at: [10, 1], size: 60, tone: 'ground', fill: 'tone' },
  { art: Truck, at: [18, 8], size: 46 },
);

export const slaughterDay = scene(
  64,
  { art: Calendar, at: [4, 2], size: 56 },
  { art: ram, at: [19, 26], size: 26 },
);

/**
 * The white fill of the two lower circles hides the pale disc and whatever of the sheep lies
 * beneath, so they come after these and before their own animals. Cow and left circle share the
 * centre x = 50, ram and right circle x = 230.
 */
export const chooseSacrifice = scene(
  280,
  { art: Circle, at: [40, 0], size: 200, tone: 'ground', fill: 'tone' },
  { art: sheep, at: [84, 30], size: 112 },
  { art: Circle, at: [4, 116], size: 92, fill: 'white' },
  { art: cow, at: [21, 132], size: 58 },
  { art: Circle, at: [184, 116], size: 92, fill: 'white' },
  { art: ram, at: [201, 134], size: 58 },
  { art: CircleCheck, at: [184, 24], size: 44, tone: 'second', fill: 'white' },
);

export const donateSacrifice = scene(
  280,
  { art: Circle, at: [40, 0], size: 200, tone: 'ground', fill: 'tone' },
  { art: HandHeart, at: [70, 56], size: 128 },
  { art: Circle, at: [176, 6], size: 88, fill: 'white' },
  { art: sheep, at: [193, 23], size: 54 },
);

/**
 * The cuts stand two by two, in columns at 76 and 146 and rows at 32 and 106, with the same kind
 * on each diagonal. The bag's white circle comes after them to cover the corner it overlaps.
 */
export const divideSacrifice = scene(
  280,
  { art: Circle, at: [40, 0], size: 200, tone: 'ground', fill: 'tone' },
  { art: Ham, at: [76, 32], size: 60 },
  { art: Beef, at: [146, 32], size: 60 },
  { art: Beef, at: [76, 106], size: 60 },
  { art: Ham, at: [146, 106], size: 60 },
  { art: Circle, at: [194, 128], size: 76, tone: 'second', fill: 'white' },
  { art: ShoppingBag, at: [212, 145], size: 40, tone: 'second' },
);
