/*
 * Builds a grey map style from a compact table. Each row names a feature, an element of it and one
 * styler, and the mapping at the end turns it into the object that the map takes.
 */
import type { MapStyleElement } from 'react-native-maps';

/**
 * A rule without a feature type holds for the whole map.
 */
const all = undefined;

/**
 * Order matters, as later rules override earlier ones: all geometry becomes #f5f5f5 first, then
 * water #c9c9c9. A general row moved below a particular one would undo it.
 */
const rules: [feature: string | undefined, element: string, styler: object][] = [
  [all, 'geometry', { color: '#f5f5f5' }],
  [all, 'labels.icon', { visibility: 'off' }],
  [all, 'labels.text.fill', { color: '#616161' }],
  [all, 'labels.text.stroke', { color: '#f5f5f5' }],
  ['administrative.land_parcel', 'labels.text.fill', { color: '#bdbdbd' }],
  ['poi', 'geometry', { color: '#eeeeee' }],
  ['poi', 'labels.text.fill', { color: '#757575' }],
  ['poi.park', 'geometry', { color: '#e5e5e5' }],
  ['poi.park', 'labels.text.fill', { color: '#9e9e9e' }],
  ['road', 'geometry', { color: '#ffffff' }],
  ['road.arterial', 'labels.text.fill', { color: '#757575' }],
  ['road.highway', 'geometry', { color: '#dadada' }],
  ['road.highway', 'labels.text.fill', { color: '#616161' }],
  ['road.local', 'labels.text.fill', { color: '#9e9e9e' }],
  ['transit.line', 'geometry', { color: '#e5e5e5' }],
  ['transit.station', 'geometry', { color: '#eeeeee' }],
  ['water', 'geometry', { color: '#c9c9c9' }],
  ['water', 'labels.text.fill', { color: '#9e9e9e' }],
];

/** Greys, before which a way stands out. */
export const trackingMapStyle: MapStyleElement[] = rules.map(
  ([featureType, elementType, styler]) => ({ featureType, elementType, stylers: [styler] }),
);
