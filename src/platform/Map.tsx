import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react';
import { View } from 'react-native';
import MapView, { Marker, Polyline, PROVIDER_GOOGLE } from 'react-native-maps';

import { buildSettings } from '../core/buildSettings';
import { trackingMapStyle } from './trackingMapStyle';

export interface Point {
  latitude: number;
  longitude: number;
}

/** A part of the map: its middle, and how far it reaches. */
export interface MapRegion extends Point {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapPin {
  point: Point;
  /** Stands with its middle on the point, in place of the usual pin. */
  drawing?: ReactNode;
}

export interface MapLine {
  points: Point[];
  color: string;
  width: number;
}

export interface MapProps {
  /** Where the map opens. It glides to every new one. */
  region: MapRegion;
  /** Gets what the map shows after each move. */
  onMove?: (region: MapRegion) => void;
  pins?: MapPin[];
  line?: MapLine;
  /** In greys, before which pins and line stand out. */
  quiet?: boolean;
  /** Leaves every touch to the page that it stands in. */
  still?: boolean;
}

/** How long it takes to a new region, in milliseconds. */
export const GLIDE = 500;

/** The map, which fills its box. */
export function Map({ region, onMove, pins = [], line, quiet, still }: MapProps) {
  const map = useRef<MapView>(null);

  const show = () => map.current?.animateToRegion(region, GLIDE);
  const showRegion = useEffectEvent(show);
  useEffect(() => showRegion(), [region]);

  return (
    <View style={{ flex: 1, pointerEvents: still ? 'none' : 'auto' }}>
      <MapView
        ref={map}
        // Without a key only the phone's own map shows anything.
        provider={buildSettings.googleMapsKey ? PROVIDER_GOOGLE : undefined}
        customMapStyle={quiet ? trackingMapStyle : undefined}
        initialRegion={region}
        // Before that it goes nowhere.
        onMapReady={show}
        onRegionChangeComplete={onMove}
        rotateEnabled={false}
        pitchEnabled={false}
        toolbarEnabled={false}
        style={{ flex: 1 }}
      >
        {pins.map(({ point, drawing }, index) => (
          <Marker key={index} coordinate={point} anchor={drawing ? MIDDLE : undefined}>
            {drawing}
          </Marker>
        ))}
        {/* Last, because on Android whatever joins later takes the place of what stood there. */}
        {line && (
          <Polyline coordinates={line.points} strokeColor={line.color} strokeWidth={line.width} />
        )}
      </MapView>
    </View>
  );
}

const MIDDLE = { x: 0.5, y: 0.5 };
