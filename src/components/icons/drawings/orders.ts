/*
 * A table of drawings for `iconRegistry`, which fills in what an entry leaves out: a size of 24,
 * the primary colour and no fill. The same art can stand under several names that differ only in
 * size, as the rider does at 76 by 60 and 96 by 76. `hasWords` keeps the two name marks readable
 * for a screen reader where they can't be pressed; the other pictures are hidden from it there.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Clock from 'lucide-react-native/icons/clock';
import CreditCard from 'lucide-react-native/icons/credit-card';
import HandCoins from 'lucide-react-native/icons/hand-coins';
import Package from 'lucide-react-native/icons/package';
import PackageCheck from 'lucide-react-native/icons/package-check';
import QrCode from 'lucide-react-native/icons/qr-code';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Route from 'lucide-react-native/icons/route';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import ShoppingBasket from 'lucide-react-native/icons/shopping-basket';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import ShoppingCartPlus from 'lucide-react-native/icons/shopping-cart-plus';
import Timer from 'lucide-react-native/icons/timer';
import Truck from 'lucide-react-native/icons/truck';
import WalletMinimal from 'lucide-react-native/icons/wallet-minimal';
import Weight from 'lucide-react-native/icons/weight';

import { myColors } from '../../../core/theme/Theme';
import { onDisc } from '../art/onDisc';
import { expressRider } from '../art/scenes';
import { offerRibbon, offerRibbonAR } from '../art/signs';
import { TamaraName } from '../art/TamaraName';
import type { Drawings } from '../Drawing';

/**
 * A caller's own `color2` reaches the art only where the entry has one, here the two riders in
 * gold. Small sizes stay easy to hit when pressed: the registry pads `TimeIcon` by (44 - 14) / 2 =
 * 15 on each side, and `Tamara`, 58 by 20, by 12 above and below only.
 */
const { black, gold, red, white } = myColors;

/** Carts, payment, delivery and orders. */
export const orders = {
  AddToCart: { art: ShoppingBag },
  AddToCart2: { art: onDisc(ShoppingCart), size: 40 },
  CartPlus: { art: ShoppingCartPlus },
  NewCart: { art: ShoppingBasket },

  Cash: { art: Banknote },
  Visa: { art: CreditCard },
  WalletPay: { art: WalletMinimal },
  DriveTip: { art: HandCoins, size: 32 },
  Tamara: { art: TamaraName, size: [58, 20], color: black, hasWords: true },
  TamaraLabel: { art: TamaraName, size: [72, 24], color: black, hasWords: true },

  Clock: { art: Clock, size: 16 },
  Box: { art: Package, size: 18 },
  Bill: { art: ReceiptText, size: 18 },
  Orders: { art: ClipboardList },
  Delivery: { art: Truck },
  Weight: { art: Weight },
  QRCode: { art: QrCode },

  ThirtyMinOrder: { art: expressRider, size: [76, 60], color2: gold },
  ThirtyMinutesTimeIcon: { art: Timer },
  ThirtyMinutesOrderDetails: { art: expressRider, size: [96, 76], color2: gold },
  ThirtyMinutesOrderStatus: { art: PackageCheck },
  ThirtyMinutesOrderTracking: { art: Route },
  TimeIcon: { art: Timer, size: 14, color: white },
  OfferBG: { art: offerRibbon, size: [112, 28], color: red },
  OfferBGAR: { art: offerRibbonAR, size: [112, 28], color: red },
} satisfies Drawings;
