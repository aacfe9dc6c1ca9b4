import { Map as TileMap } from 'pigeon-maps';
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { isRTL } from '../core/localisation/Localization';
import type { MapProps, MapRegion } from './Map';
import { standInOrigin } from './standInOrigin';

const tileAddress = (x: number, y: number, zoom: number) =>
  `${standInOrigin}/maps/tiles/${zoom}/${x}/${y}.svg?lang=${isRTL ? 'ar' : 'en'}`;

/** The zoom at which a screen of this width shows about as much as the region reaches. */
const zoomOf = ({ longitudeDelta }: MapRegion, width: number) =>
  // Between whole zooms the seams of the tiles show.
  Math.round(Math.log2((360 * width) / (256 * longitudeDelta)));

/** A map of tiles, which the stand-in server draws. */
export function Map({ region, onMove }: MapProps) {
  const { width } = useWindowDimensions();
  const viewOf = ({ latitude, longitude }: MapRegion) => ({
    center: [latitude, longitude] as [number, number],
    zoom: zoomOf(region, width),
  });
  const [view, setView] = useState(viewOf(region));
  const [target, setTarget] = useState(region);
  const isGliding = useRef(false);
  if (region !== target) {
    setTarget(region);
    setView(viewOf(region));
  }

  return (
    <View style={{ flex: 1 }}>
      <TileMap
        {...view}
        provider={tileAddress}
        minZoom={5}
        maxZoom={17}
        attribution={false}
        onAnimationStart={() => (isGliding.current = true)}
        onAnimationStop={() => (isGliding.current = false)}
        onBoundsChanged={({ center, zoom, bounds: { ne, sw } }) => {
          // Where frames are slow it tells of places on the way, and would stop there.
          if (isGliding.current) return;
          setView({ center, zoom });
          onMove?.({
            latitude: center[0],
            longitude: center[1],
            latitudeDelta: ne[0] - sw[0],
            longitudeDelta: ne[1] - sw[1],
          });
        }}
      />
    </View>
  );
}
