/*
 * Lists the icons for what a tap does, such as going back, searching, closing, sharing or marking
 * a favourite. The table is plain data that the main icon table spreads in. Several names share
 * one picture and differ only in size, colour or fill: Check and Check2 are the same tick at 24
 * and 20, while Check3 puts it in a ring and Check4 in a square. A change to one entry therefore
 * leaves its look-alikes as they are, and each has to be changed by itself.
 */
import ArrowDown from 'lucide-react-native/icons/arrow-down';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowUp from 'lucide-react-native/icons/arrow-up';
import Bookmark from 'lucide-react-native/icons/bookmark';
import Check from 'lucide-react-native/icons/check';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import Circle from 'lucide-react-native/icons/circle';
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import CircleX from 'lucide-react-native/icons/circle-x';
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import Funnel from 'lucide-react-native/icons/funnel';
import Heart from 'lucide-react-native/icons/heart';
import ListFilter from 'lucide-react-native/icons/list-filter';
import MoveLeft from 'lucide-react-native/icons/move-left';
import Pencil from 'lucide-react-native/icons/pencil';
import Plus from 'lucide-react-native/icons/plus';
import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import Search from 'lucide-react-native/icons/search';
import Send from 'lucide-react-native/icons/send';
import Share from 'lucide-react-native/icons/share';
import Share2 from 'lucide-react-native/icons/share-2';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import SquareCheck from 'lucide-react-native/icons/square-check';
import Star from 'lucide-react-native/icons/star';
import Trash2 from 'lucide-react-native/icons/trash-2';
import X from 'lucide-react-native/icons/x';

import { myColors } from '../../../core/theme/Theme';
import { onDisc } from '../art/onDisc';
import type { Drawings } from '../Drawing';

/**
 * The colours are read once, at load. Outline and picked icons come in pairs, such as EmptyHeart
 * and FullHeart or Bookmark2 and Bookmark2Selected: picture, size and colour are equal and only
 * fill differs, so a toggle does not shift the layout. Keep both halves in step when changing one.
 * SliderMarker is filled with white rather than its main colour, which leaves a ring with a white
 * middle. OptionsDots needs its color2: with it the dots are black on a white disc, 32 * 0.55 =
 * 17.6 across; without it onDisc would draw white dots on a black disc.
 */
const { black, blue2, gold, red, textPrimary, white } = myColors;

/** What a tap does: going on, closing, searching, changing, marking. */
export const actions = {
  // These three point to the left: screens turn them round in left-to-right layouts.
  Arrow: { art: ArrowLeft },
  MarketArrow: { art: MoveLeft },
  BtnArrow: { art: ChevronLeft },
  ArrowLeft: { art: ArrowLeft, size: 20 },
  ArrowUp: { art: ArrowUp, size: 20 },
  ArrowDown: { art: ArrowDown, size: 20 },
  Arows: { art: ChevronsDown },
  DropDownArrow: { art: ChevronDown, size: 16, color: textPrimary },
  Goto: { art: ChevronDown, size: 20, color: textPrimary },

  Search: { art: Search, size: 20, color: textPrimary },
  SearchIcon: { art: Search, color: textPrimary },
  SearchDarvo: { art: Search, size: 15, color: white },
  Filter: { art: SlidersHorizontal, color: black },
  FilterDarvo: { art: Funnel, color: black },
  DepartmentFilter: { art: ListFilter, label: 'Filter' },
  SliderMarker: { art: Circle, fill: white },

  Close: { art: CircleX, color: red },
  CloseIcon: { art: X, color: black },
  Remove: { art: CircleMinus, color: red },
  Delete: { art: Trash2, size: 18, color: red },
  Pin: { art: Pencil, size: 18 },
  Plus: { art: Plus, size: 18 },
  Reload: { art: RefreshCw, size: 20, color: white },
  OptionsDots: { art: onDisc(EllipsisVertical), size: 32, color: black, color2: white },
  ExclmationMark: { art: CircleAlert },
  Share: { art: Share },
  ShareDarvo: { art: Share2, color: black },
  Send: { art: Send, color: blue2 },

  Check: { art: Check },
  Check2: { art: Check, size: 20 },
  Check3: { art: CircleCheck, size: 20 },
  Check4: { art: SquareCheck, size: 20 },

  HeartO: { art: Heart, color: red },
  Heart: { art: Heart, color: red, fill: true },
  EmptyHeart: { art: Heart, size: 16, color: red },
  FullHeart: { art: Heart, size: 16, color: red, fill: true },
  Bookmark2: { art: Bookmark, color: black },
  Bookmark2Selected: { art: Bookmark, color: black, fill: true },
  BookmarkDarvo: { art: Bookmark, size: 20, color: red },
  BookmarkDarvoSelected: { art: Bookmark, size: 20, color: red, fill: true },
  Star: { art: Star, size: 14, color: gold, fill: true },
  ShopStar: { art: Star, size: 18, color: gold, fill: true },
  StarAd: { art: Star, size: 37, color: gold, fill: true },
  StarBtn: { art: Star },
} satisfies Drawings;
