import { Map, type MapProps, type MapRegion, type Point } from '../platform/Map';
import { roadAhead } from './roadAhead';
import { useGliding } from './useGliding';
import { useRoad } from './useRoad';

interface RouteMapProps extends Pick<MapProps, 'region' | 'onMove' | 'quiet' | 'still'> {
  driver?: Point;
  address?: Point;
  /** Which end of the way has the pin. */
  pinned: 'driver' | 'address';
}

/** What such a map shows around a place. */
export const around = ({ latitude, longitude }: Point): MapRegion => ({
  latitude,
  longitude,
  latitudeDelta: 0.115,
  longitudeDelta: 0.1121,
});

/** A map with the driver's way to the door. */
export function RouteMap({ driver, address, pinned, ...map }: RouteMapProps) {
  const road = useRoad(driver, address);
  const moving = useGliding(driver);
  const pin = pinned === 'driver' ? moving : address;

  // Up to the pin, also while he is on his way to where the road begins.
  const way = road && moving && [moving, ...roadAhead(road, moving).points];

  return (
    <Map
      {...map}
      pins={pin && [{ point: pin }]}
      line={way && { points: way, color: '#30BE76', width: 5 }}
    />
  );
}
