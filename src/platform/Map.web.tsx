import { GeoJson, Map as TileMap, Marker, Overlay } from 'pigeon-maps';
import { useRef, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { isRTL } from '../core/localisation/Localization';
import type { MapLine, MapProps, MapRegion, Point } from './Map';
import { standInOrigin } from './standInOrigin';

const tileAddress = (x: number, y: number, zoom: number) =>
  `${standInOrigin}/maps/tiles/${zoom}/${x}/${y}.svg?lang=${isRTL ? 'ar' : 'en'}`;

/** The zoom at which a screen of this width shows about as much as the region reaches. */
const zoomOf = ({ longitudeDelta }: MapRegion, width: number) =>
  // Between whole zooms the seams of the tiles show.
  Math.round(Math.log2((360 * width) / (256 * longitudeDelta)));

/** The map library's own. */
export const GLIDE = 300;

const pair = ({ latitude, longitude }: Point): [number, number] => [latitude, longitude];

/** A map of tiles, which the stand-in server draws. */
export function Map({ region, onMove, pins = [], line, quiet, still }: MapProps) {
  const { width } = useWindowDimensions();
  const viewOf = (shown: MapRegion) => ({ center: pair(shown), zoom: zoomOf(shown, width) });
  const [view, setView] = useState(viewOf(region));
  const [target, setTarget] = useState(region);
  const isGliding = useRef(false);
  if (region !== target) {
    setTarget(region);
    setView(viewOf(region));
  }

  return (
    <View style={{ flex: 1, pointerEvents: still ? 'none' : 'auto' }}>
      {/* The background keeps the seams of the tiles unseen. */}
      {quiet && <style>{`.${QUIET}{filter:grayscale(1);background:#f1f1f1}`}</style>}
      <TileMap
        {...view}
        boxClassname={quiet ? QUIET : undefined}
        mouseEvents={!still}
        touchEvents={!still}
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
      >
        {line && <GeoJson data={geoJson(line)} styleCallback={() => strokeOf(line)} />}
        {pins.map(({ point, drawing }, index) =>
          drawing ? (
            <Overlay key={index} anchor={pair(point)}>
              <div style={{ transform: 'translate(-50%, -50%)' }}>{drawing}</div>
            </Overlay>
          ) : (
            <Marker key={index} anchor={pair(point)} width={36} color="#EA4335" />
          ),
        )}
      </TileMap>
    </View>
  );
}

const QUIET = 'quiet-map';

const geoJson = ({ points }: MapLine) => {
  const coordinates = points.map(({ latitude, longitude }) => [longitude, latitude]);
  return { features: [{ geometry: { type: 'LineString', coordinates } }] };
};

const strokeOf = ({ color, width }: MapLine) => ({
  stroke: color,
  strokeWidth: width,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
});
