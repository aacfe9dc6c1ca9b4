/*
 * Gathers the pictures for addresses, deliveries and cart lines in one table, from which both the
 * registry of components and the table of names are built. Most entries are plain lucide icons;
 * the van and the calendar are scenes put together from several icons, and the logo is wrapped in
 * a disc. Map is lucide's icon here and hides the built-in Map in this module.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import CircleX from 'lucide-react-native/icons/circle-x';
import DoorClosed from 'lucide-react-native/icons/door-closed';
import Heart from 'lucide-react-native/icons/heart';
import House from 'lucide-react-native/icons/house';
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import Map from 'lucide-react-native/icons/map';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinned from 'lucide-react-native/icons/map-pinned';
import Pencil from 'lucide-react-native/icons/pencil';
import Phone from 'lucide-react-native/icons/phone';
import ReceiptText from 'lucide-react-native/icons/receipt-text';
import Signpost from 'lucide-react-native/icons/signpost';
import Tag from 'lucide-react-native/icons/tag';
import Trash2 from 'lucide-react-native/icons/trash-2';

import { myColors } from '../../core/theme/Theme';
import { logo } from './art/logo';
import { onDisc } from './art/onDisc';
import { deliveryVan, slaughterDay } from './art/scenes';
import type { Drawings } from './Drawing';
import { iconRegistry, nameTable } from './iconRegistry';

const { dullGreen, red, white } = myColors;

/**
 * The satisfies check tests each entry but keeps the literal keys, which an annotation as Drawings
 * would widen to plain strings. DeliveryImg is 80 by 62 because its scene is laid out 80 wide and
 * its disc ends at 1 + 60 = 61. Without a color2, onDisc draws the logo in white, 56 * 0.55 = 30.8
 * across.
 */
const drawings = {
  AddressNameIcon: { art: Tag, size: 20 },
  AddressEmirateIcon: { art: Map, size: 20 },
  AddressAreaIcon: { art: MapPinned, size: 20 },
  AddressStreetNameIcon: { art: Signpost, size: 20 },
  AddressBuildingNumberIcon: { art: Building2, size: 20 },
  AddressAptNumberIcon: { art: DoorClosed, size: 20 },
  AddressPhoneIcon: { art: Phone, size: 20 },
  AddressHomeIcon: { art: House, size: 20 },
  LocationIcon: { art: MapPin, size: 20 },
  CurrentLocationIcon: { art: LocateFixed, color: white },

  // These stand in round buttons 24 across.
  EditIcon: { art: Pencil, size: 14 },
  DeleteIcon: { art: Trash2, size: 14, color: red },
  HeartIcon: { art: Heart, size: 14, color: dullGreen },
  BillIcon: { art: ReceiptText, size: 14 },

  CloseIcon: { art: CircleX, color: red },
  DropDownIcon: { art: ChevronDown, size: 16 },
  SlaughterIcon: { art: slaughterDay, size: 64 },
  DeliveryImg: { art: deliveryVan, size: [80, 62] },
  Logo: { art: onDisc(logo), size: 56 },
} satisfies Drawings;

/** Icons of addresses, deliveries and cart lines. */
export const KalvoraSVG = iconRegistry(drawings);

export const KalvoraSVGNames = nameTable(drawings);
