/*
 * A table of drawings that `iconRegistry` looks up by exact key, so a renamed key draws nothing
 * wherever the old name is still passed. No entry sets a size, so each is 24 by 24 unless the
 * caller gives another. With `fill: true` the registry fills the shape with the same colour as its
 * outline, while the others stay hollow. `Market` is also used by the table in `writtenOut`, which
 * takes over any change to it.
 */
import BadgePercent from 'lucide-react-native/icons/badge-percent';
import Bell from 'lucide-react-native/icons/bell';
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Headset from 'lucide-react-native/icons/headset';
import House from 'lucide-react-native/icons/house';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Menu from 'lucide-react-native/icons/menu';
import MessageCircleMore from 'lucide-react-native/icons/message-circle-more';
import ScrollText from 'lucide-react-native/icons/scroll-text';
import ShoppingCart from 'lucide-react-native/icons/shopping-cart';
import Store from 'lucide-react-native/icons/store';
import UserRound from 'lucide-react-native/icons/user-round';
import Wallet from 'lucide-react-native/icons/wallet';

import { myColors } from '../../../core/theme/Theme';
import { solidHouse } from '../art/signs';
import type { Drawings } from '../Drawing';

/**
 * The filled entries leave this out, so their outline and fill both take the primary colour.
 */
const color = myColors.textPrimary;

/** The tabs, each with its filled sibling for the tab in front, and the tiles of the menu sheet. */
export const menu = {
  Home: { art: House, color },
  HomeActive: { art: solidHouse, fill: true },
  Notifaction: { art: Bell, color },
  NotificationActive: { art: Bell, fill: true },
  Menu: { art: LayoutGrid, color },
  MenuActive: { art: LayoutGrid, fill: true },
  Account: { art: UserRound, color },
  AccountActive: { art: UserRound, fill: true },
  TabBarCartIcon: { art: ShoppingCart, color },
  CartActive: { art: ShoppingCart, fill: true },

  MenuList: { art: Menu, color: myColors.white },
  Wallet: { art: Wallet },
  Terms: { art: ScrollText, color },
  Offers: { art: BadgePercent, color },
  Market: { art: Store, color },
  Support: { art: Headset, color },
  AddAd: { art: CirclePlus, color },
  Cart: { art: ShoppingCart, color },
  Chat: { art: MessageCircleMore, color },
} satisfies Drawings;
