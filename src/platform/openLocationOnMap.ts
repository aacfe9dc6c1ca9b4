import { Platform } from 'react-native';

import { buildSettings } from '../core/buildSettings';
import { openLink } from './openLink';

interface Location {
  lat?: number | string;
  lng?: number | string;
}

/** Shows the way to a place, outside the app. Without a position there is none. */
export function openLocationOnMap({ lat, lng }: Location) {
  if (!lat || !lng) return;
  const maps = Platform.select({
    ios: buildSettings.appleMapsUrl,
    default: buildSettings.googleMapsUrl,
  });
  openLink(`${maps}maps?daddr=${encodeURIComponent(lat)},${encodeURIComponent(lng)}`);
}
