/*
 * A table of drawings for `iconRegistry`. Entries at size 40 have a stroke width of 1.5, and those
 * without a size are drawn at 24 with the default stroke of their art, as the two uses of `ram`
 * show. A caller can change size and colours but not the stroke.
 */
import Baby from 'lucide-react-native/icons/baby';
import Beef from 'lucide-react-native/icons/beef';
import Gavel from 'lucide-react-native/icons/gavel';
import Groceries from 'lucide-react-native/icons/groceries';
import PackageSearch from 'lucide-react-native/icons/package-search';
import PawPrint from 'lucide-react-native/icons/paw-print';
import Store from 'lucide-react-native/icons/store';
import Utensils from 'lucide-react-native/icons/utensils';
import Zap from 'lucide-react-native/icons/zap';

import { myColors } from '../../../core/theme/Theme';
import { cow, ram, sheep } from '../art/signs';
import type { Drawings } from '../Drawing';

/**
 * These are defaults too: `Electic` is filled with gold, but given another colour by its caller,
 * its fill follows along with the outline.
 */
const { blue, blue2, gold } = myColors;

/** The sections of the app and the departments of its shops. */
export const sections = {
  Kalvat: { art: Beef, size: 40, strokeWidth: 1.5 },
  Darvo: { art: Store, size: 40, strokeWidth: 1.5, color: blue2 },
  Virel: { art: Gavel, size: 40, strokeWidth: 1.5, color: blue },
  AnyThingSearch: { art: PackageSearch, size: 40, strokeWidth: 1.5 },

  Personal: { art: sheep, size: 40, strokeWidth: 1.5 },
  Aqeeqa: { art: Baby, size: 40, strokeWidth: 1.5 },
  Udhyaa: { art: ram, size: 40, strokeWidth: 1.5 },
  AdhaSectionIcon: { art: ram },
  NearstResturantIcon: { art: Utensils },
  SuperMarketIcon: { art: Groceries },
  Caw: { art: cow },
  DogFeet: { art: PawPrint, color: blue2 },
  Electic: { art: Zap, size: 16, color: gold, fill: true },
} satisfies Drawings;
