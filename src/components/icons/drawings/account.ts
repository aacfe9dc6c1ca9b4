/*
 * Lists the icons for signing in, the account menu, the wallet and membership as plain data, which
 * the main icon table spreads in and turns into components. An entry names a picture and only
 * those looks that differ from the defaults. Wrapped pictures, such as those on a disc or the
 * mirrored scene, are made once when the module loads, so each keeps one component identity and
 * React does not remount it on every render. Keys are the public names of the icons, so their
 * spelling has to match the callers'.
 */
import ArrowDownLeft from 'lucide-react-native/icons/arrow-down-left';
import ArrowUpRight from 'lucide-react-native/icons/arrow-up-right';
import BadgeInfo from 'lucide-react-native/icons/badge-info';
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import CircleLetterA from 'lucide-react-native/icons/circle-letter-a';
import CircleStar from 'lucide-react-native/icons/circle-star';
import CircleUserRound from 'lucide-react-native/icons/circle-user-round';
import ConciergeBell from 'lucide-react-native/icons/concierge-bell';
import Crown from 'lucide-react-native/icons/crown';
import Gift from 'lucide-react-native/icons/gift';
import Heart from 'lucide-react-native/icons/heart';
import Languages from 'lucide-react-native/icons/languages';
import LockKeyhole from 'lucide-react-native/icons/lock-keyhole';
import LogOut from 'lucide-react-native/icons/log-out';
import Mail from 'lucide-react-native/icons/mail';
import Medal from 'lucide-react-native/icons/medal';
import MessageCircleHeart from 'lucide-react-native/icons/message-circle-heart';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Moped from 'lucide-react-native/icons/moped';
import Phone from 'lucide-react-native/icons/phone';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import StarPlus from 'lucide-react-native/icons/star-plus';
import Target from 'lucide-react-native/icons/target';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import TicketPercent from 'lucide-react-native/icons/ticket-percent';
import UserRound from 'lucide-react-native/icons/user-round';
import Wallet from 'lucide-react-native/icons/wallet';

import { myColors } from '../../../core/theme/Theme';
import { onDisc } from '../art/onDisc';
import { mirrored } from '../art/scene';
import { pointsToOrders, vipBanner } from '../art/scenes';
import { avatar, letterAin } from '../art/signs';
import type { Drawings } from '../Drawing';

/**
 * The colours are read once, at load. A disc takes color2 as its ground and color for the icon:
 * Charge is 40 across with an icon of 40 * 0.55 = 22. Dropping color2 there would turn it into a
 * white icon on a disc of the main colour. Scope and Okay use thinner lines because lines grow
 * with the icon: 1.5 * 40 / 24 = 2.5, where lucide's usual 2 would give 3.3. The points picture is
 * 280 by 80, the size of its layout, and the AR one flips the whole scene, so its arrows point
 * left.
 */
const { blue2, blue2Light, chargeColor, gold, notifactionYellow, primaryLight2, red, redLight } =
  myColors;

/** The customer: sign-in fields, the account menu, wallet and membership. */
export const account = {
  User: { art: UserRound, size: 20 },
  Phone: { art: Phone, size: 20 },
  Email: { art: Mail, size: 20 },
  Lock: { art: LockKeyhole, size: 20 },
  Profile: { art: CircleUserRound },
  DefaultAvatar: { art: avatar, size: 40, color2: primaryLight2 },

  Favourite: { art: Heart },
  Discount: { art: TicketPercent },
  Military: { art: Medal },
  Gift: { art: Gift },
  ConectDirect: { art: MessagesSquare },
  ShareApp: { art: Share2 },
  Language: { art: Languages },
  Arabaic: { art: letterAin },
  English: { art: CircleLetterA },
  LogOut: { art: LogOut, color: red },
  Settings: { art: Settings },
  About: { art: BadgeInfo },
  Scope: { art: Target, size: 40, strokeWidth: 1.5 },
  Okay: { art: ThumbsUp, size: 40, strokeWidth: 1.5 },

  Wallet2: { art: onDisc(Wallet), size: 56, color: blue2, color2: blue2Light },
  Charge: { art: onDisc(ArrowDownLeft), size: 40, color: chargeColor, color2: primaryLight2 },
  Transtion: { art: onDisc(ArrowUpRight), size: 40, color: red, color2: redLight },
  StarPoints: { art: CircleStar },
  HowToUsePoints: { art: pointsToOrders, size: [280, 80], color2: gold },
  HowToUsePointsAR: { art: mirrored(pointsToOrders), size: [280, 80], color2: gold },

  Vip: { art: Crown, size: 32, color: gold, fill: notifactionYellow },
  VIPBanner: { art: vipBanner, size: [240, 130], color2: gold },
  VipSpecialDiscount: { art: BadgePercent },
  VipFastDelivery: { art: Moped },
  VipSpecialServices: { art: ConciergeBell },
  VipDirectContact: { art: MessageCircleHeart },
  VipMorePoints: { art: StarPlus },
} satisfies Drawings;
