/*
 * A table of drawings for `iconRegistry`, which gives 24 by 24 and the primary colour where an
 * entry names neither.
 */
import BriefcaseBusiness from 'lucide-react-native/icons/briefcase-business';
import House from 'lucide-react-native/icons/house';
import MapPin from 'lucide-react-native/icons/map-pin';
import MapPinHouse from 'lucide-react-native/icons/map-pin-house';

import { myColors } from '../../../core/theme/Theme';
import { emirateFlag, marker } from '../art/signs';
import type { Drawings } from '../Drawing';

/**
 * As second colour of `LocationMarker` it is a default: a caller's `color2` replaces it, but has
 * no effect on the other entries.
 */
const { white } = myColors;

/** Where things are and where they go. */
export const places = {
  Location: { art: MapPin, size: 20 },
  LocationNew: { art: MapPin },
  LocationKalvora: { art: MapPinHouse },
  LocationMarker: { art: marker, size: 36, color2: white },
  HomeAdreesType: { art: House, size: 20 },
  Work: { art: BriefcaseBusiness, size: 20 },
  EmirateFlag: { art: emirateFlag, size: [24, 16] },
} satisfies Drawings;
