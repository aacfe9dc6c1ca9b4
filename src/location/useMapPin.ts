import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppConstants } from '../core/AppConstants';
import { AppSettings } from '../core/AppSettings';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { Navigation } from '../core/routes';
import { useAppSelector } from '../core/store/appStore';
import { useBusy } from '../core/useBusy';
import type { MapRegion, Point } from '../platform/Map';
import { currentPosition } from '../platform/position';
import { findServedPoint, isUnmoved, serveArea } from './pointOnMap';
import type { Emirate, Region } from './records';

export interface MapPinOptions {
  navigation: Navigation;
  /** Where the map opens, if not on its usual place. */
  start?: Point;
  /** When the map goes to the customer's own position without being asked to. */
  locates: 'each time' | 'once' | 'never';
  /** The order being paid stays with the branch that has it. */
  forCheckout?: boolean;
  /** Gets the confirmed point and its address once it is known which branch delivers there. */
  onChosen: (point: Point, address: string) => void;
}

const { lat, lng } = AppConstants.UAELocation;
export const usualPlace: MapRegion = {
  latitude: lat,
  longitude: lng,
  latitudeDelta: 0.115,
  longitudeDelta: 0.25,
};

/** The pin of a map: what moves the map below it, and what happens when its place is confirmed. */
export function useMapPin({
  navigation,
  start,
  locates,
  forCheckout = false,
  onChosen,
}: MapPinOptions) {
  const [region, setRegion] = useState<MapRegion>({ ...usualPlace, ...start });
  const pin = useRef(region);
  const currentCountry = useAppSelector(({ address }) => address.currentCountry);

  const moveTo = (place: Partial<MapRegion>) => {
    pin.current = { ...pin.current, ...place };
    setRegion(pin.current);
  };

  const [locate, locating] = useBusy(async () => {
    const before = pin.current;
    try {
      const { latitude, longitude } = await currentPosition();
      // Whoever has moved the map meanwhile has found the place.
      if (isSamePlace(before, pin.current)) moveTo({ latitude, longitude });
    } catch {
      showError(strings('PlaeseCheckYourLoctaionServices'));
    }
  });

  const isFocused = useIsFocused();
  const isDue = locates === 'each time' ? isFocused : locates === 'once';
  const locateNow = useEffectEvent(locate);
  useEffect(() => {
    if (isDue) locateNow();
  }, [isDue]);

  const [confirm, confirming] = useBusy(async () => {
    const point = pin.current;
    if (isUnmoved(point, currentCountry)) {
      return showError(strings('Please select your location on the map'));
    }
    const found = await findServedPoint(point, forCheckout);
    if (!found || !navigation.isFocused()) return;

    const { country, emirate, area, areas, address } = found;
    const finish = (servedEmirate: Emirate, servedArea: Region) => {
      AppSettings.setNewAddressData({
        lat: point.latitude,
        lng: point.longitude,
        address,
        emirate: servedEmirate,
        area: servedArea,
      });
      AppSettings.setSelectedAddress(undefined);
      onChosen(point, address);
    };
    const question = { forCheckout, onChosen: finish };
    if (!emirate) navigation.push('ChooseEmiraAfterMap', { choosenCountry: country, ...question });
    else if (!area) navigation.push('ChooseAreaAfterMap', { emirate, areas, ...question });
    else if (await serveArea(emirate, area, forCheckout)) finish(emirate, area);
  });

  return {
    region,
    moveTo,
    /** Called with what the map shows after each move. */
    follow: (shown: MapRegion) => void (pin.current = shown),
    locate,
    locating,
    confirm,
    confirming,
  };
}

/** To about ten metres. */
const isSamePlace = (one: Point, other: Point) =>
  one.latitude.toFixed(4) === other.latitude.toFixed(4) &&
  one.longitude.toFixed(4) === other.longitude.toFixed(4);
