import { useEffect, useEffectEvent, useRef } from 'react';
import MapView, { PROVIDER_GOOGLE } from 'react-native-maps';

import { buildSettings } from '../core/buildSettings';

export interface Point {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how far it reaches. */
export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapProps {
  /** Where the map opens. It glides to every new one. */
  region: MapRegion;
  /** Gets what the map shows after each move. */
  onMove?: (region: MapRegion) => void;
}

/** The map, which fills its box. */
export function Map({ region, onMove }: MapProps) {
  const map = useRef<MapView>(null);

  const show = () => map.current?.animateToRegion(region);
  const showRegion = useEffectEvent(show);
  useEffect(() => showRegion(), [region]);

  return (
    <MapView
      ref={map}
      // Without a key only the phone's own map shows anything.
      provider={buildSettings.googleMapsKey ? PROVIDER_GOOGLE : undefined}
      initialRegion={region}
      // Before that it goes nowhere.
      onMapReady={show}
      onRegionChangeComplete={onMove}
      rotateEnabled={false}
      pitchEnabled={false}
      toolbarEnabled={false}
      style={{ flex: 1 }}
    />
  );
}
