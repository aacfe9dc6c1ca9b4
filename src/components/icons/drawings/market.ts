/*
 * Lists the icons of the market section: ads, the shop's account menu, checkout and the clinic.
 * Besides lucide icons it holds drawings that are not line icons at all: stamps and a button with
 * words, a speech bubble, a slanted box and bare button frames. Those with words set hasWords,
 * since a screen reader cannot read them from a picture. Like the other groups it is plain data,
 * spread into the main icon table after them, so its entry would win if a name were used twice.
 */
import Banknote from 'lucide-react-native/icons/banknote';
import BriefcaseMedical from 'lucide-react-native/icons/briefcase-medical';
import CalendarCheck from 'lucide-react-native/icons/calendar-check';
import CalendarClock from 'lucide-react-native/icons/calendar-clock';
import CircleCheckBig from 'lucide-react-native/icons/circle-check-big';
import CircleStar from 'lucide-react-native/icons/circle-star';
import ClipboardCheck from 'lucide-react-native/icons/clipboard-check';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import Eye from 'lucide-react-native/icons/eye';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
import Languages from 'lucide-react-native/icons/languages';
import MapPinHouse from 'lucide-react-native/icons/map-pin-house';
import MapPinPlus from 'lucide-react-native/icons/map-pin-plus';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Megaphone from 'lucide-react-native/icons/megaphone';
import MessageSquarePlus from 'lucide-react-native/icons/message-square-plus';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import Phone from 'lucide-react-native/icons/phone';
import Share2 from 'lucide-react-native/icons/share-2';
import ShoppingBag from 'lucide-react-native/icons/shopping-bag';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundPen from 'lucide-react-native/icons/user-round-pen';
import UserStar from 'lucide-react-native/icons/user-star';
import Wallet from 'lucide-react-native/icons/wallet';
import WalletCards from 'lucide-react-native/icons/wallet-cards';

import { darvoMyColors, myColors } from '../../../core/theme/Theme';
import { h, w } from '../../../core/theme/sizing';
import { EmptyCartButton } from '../art/EmptyCartButton';
import { onDisc } from '../art/onDisc';
import { outline } from '../art/outline';
import { bigCheck, emptyCart, orderPlaced } from '../art/scenes';
import { slantedBox, speechBubble } from '../art/signs';
import { stamp } from '../art/stamp';
import type { Drawings } from '../Drawing';

/**
 * Scenes take gold as color2 for their stars and sparkles; without it these pieces would fall back
 * to the main colour.
 */
const { black, blue2, gold, red, textPrimary, white } = myColors;

/**
 * Named color so that entries can take it by shorthand. An entry that leaves it out, such as Call,
 * CongratsCheck or SuccessOrderDarvo, gets the app's default instead, so the omission changes the
 * look. AddToCartDarvo has no color2 and so shows a white cart, 40 * 0.55 = 22 across, on a disc
 * of this colour. Sizes follow the drawings: the bubble's 200 by 56 is its own box, and the stamp
 * with an owner is 140 wide against 104, which leaves 28 + 8 = 36 for the mark and the gap. The
 * sizes of the two button borders are worked out once, at load.
 */
const color = blue2;

/** The market section: classified ads and the shop edition. */
export const market = {
  AccountDarvo: { art: UserRound, color },
  HomeDarvo: { art: House, color },
  CartDarvo: { art: ShoppingCart, color },
  HeaderCart: { art: ShoppingCart, color: black },
  ProductDetailsCart: { art: ShoppingBag, color },
  AddToCartDarvo: { art: onDisc(ShoppingCart), size: 40, color },
  PhoneDarvo: { art: Phone, size: 20, color },
  Reservtion: { art: CalendarCheck, color },

  AdMArket: { art: Megaphone, color },
  Seller: { art: UserStar, color },
  Views: { art: Eye, size: 16, color: textPrimary },
  Call: { art: Phone },
  LocationAd: { art: MapPinPlus, color },
  AddReview: { art: MessageSquarePlus, color: white },
  CommentRectangel: { art: speechBubble, size: [200, 56], color },
  Sold: { art: stamp('Sold'), size: [104, 44], color: red, hasWords: true },
  SoldByKalvora: { art: stamp('Sold', 'Kalvora'), size: [140, 44], color: red, hasWords: true },
  CongratsCheck: { art: bigCheck, size: 140 },

  DarvoWallet: { art: Wallet, color },
  DarvoPoints: { art: CircleStar, color },
  DarvoFavorite: { art: Heart, color },
  DarvoSavedAddress: { art: MapPinHouse, color },
  DarvoCopons: { art: TicketPercent, color },
  DarvoShareApp: { art: Share2, color },
  DarvoChangeLanguage: { art: Languages, color },
  DarvoReservations: { art: ClipboardList, color },
  DarvoMyAds: { art: Megaphone, color },
  DarvoEditAccount: { art: UserRoundPen, color },
  DarvoItalicRectangleBox: { art: slantedBox, size: [96, 32], color },

  ReviewOrderDarvo: { art: ClipboardCheck, color },
  DeliveryDateTimeDarvo: { art: CalendarClock, color },
  DeliveryLocationDarvo: { art: MapPinned, color },
  AdditionalNoteDarvo: { art: NotebookPen, color },
  PaymentMethodDarvo: { art: WalletCards, color },
  OfferDarvo: { art: TicketPercent, color },
  ClinicMoney: { art: Banknote, size: 20, color },
  ClinicBriefCase: { art: BriefcaseMedical, color },
  ClinicCheckmark: { art: CircleCheckBig, size: 20, color },
  SuccessOrderDarvo: { art: orderPlaced, size: [220, 180], color2: gold },
  EmptyCart: { art: emptyCart, size: [200, 160], color, color2: gold },
  EmptyCartBtn: {
    art: EmptyCartButton,
    size: [220, 51],
    hasWords: true,
    label: 'Continue Shopping',
  },
  BtnBorder: { art: outline({}), size: [w(321), h(51)] },
  BtnBorderDarvo: { art: outline({}), size: [w(321), h(51)], color: darvoMyColors.darvoBlueColor },
} satisfies Drawings;
