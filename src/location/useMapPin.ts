import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { AppConstants } from '../core/AppConstants';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import type { Navigation } from '../core/routing/routes';
import { useAppSelector } from '../core/store/appStore';
import type { MapRegion, Point } from '../platform/Map';
import { positionOf, type FoundPlace } from '../platform/mapServices';
import { currentPosition } from '../platform/position';
import { findBranch, findPoint, isUnmoved } from './pointOnMap';
import type { MapPlace, ServedArea } from './servedPlace';

export interface MapPinOptions {
  navigation: Navigation;
  /** Where the map opens, if not on its usual place. */
  start?: Point;
  /** When the map goes to the customer's own position without being asked to. */
  locates: 'each time' | 'once' | 'never';
  /** The order being paid stays with the branch that has it. */
  forCheckout?: boolean;
  /** Gets the confirmed place once it is known which branch delivers there. */
  onChosen: (place: MapPlace) => void;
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
  /** Where the map opened, until it has shown another place. */
  const opened = useRef<MapRegion | undefined>(region);
  const currentCountry = useAppSelector(({ address }) => address.currentCountry);

  const moveTo = (place: Partial<MapRegion>) => {
    pin.current = { ...pin.current, ...place };
    setRegion(pin.current);
  };

  /** The way to the place that was chosen by its name last. Tells whether it has led there. */
  const way = useRef<Promise<boolean>>(undefined);
  const goTo = (place: FoundPlace) => {
    const lead = async () => {
      const position = await positionOf(place).catch(() => undefined);
      if (way.current !== thisWay) return false;
      way.current = undefined;
      if (position) moveTo(position);
      else showError(strings('error'));
      return !!position;
    };
    const thisWay: Promise<boolean> = lead();
    way.current = thisWay;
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
    if ((await way.current) === false) return;
    const point = pin.current;
    if (isUnmoved(point, currentCountry)) {
      return showError(strings('Please select your location on the map'));
    }
    const found = await findPoint(point, forCheckout);
    if (!found || !navigation.isFocused()) return;

    const { country, emirate, region: area, regions: areas, address } = found;
    const { latitude: lat, longitude: lng } = point;
    const finish = (served: ServedArea) => {
      const onMap = { lat, lng, address, emirate: served.emirate, area: served.region };
      onChosen({ ...served, country, point: onMap });
    };
    const question = { choosenCountry: country, forCheckout, onChosen: finish };
    if (!emirate) return navigation.push('ChooseEmiraAfterMap', question);
    if (!area) return navigation.push('ChooseAreaAfterMap', { emirate, areas, ...question });
    const branch = await findBranch(country, emirate, area, forCheckout);
    if (branch && navigation.isFocused()) finish({ emirate, region: area, branch });
  });

  return {
    region,
    moveTo,
    goTo,
    /** Called with what the map shows after each move. */
    follow(shown: MapRegion) {
      const start = opened.current;
      if (!start || !isSamePlace(shown, start)) opened.current = undefined;
      // Its first report may come when the pin has already been sent somewhere else.
      else if (!isSamePlace(pin.current, start)) return;
      pin.current = shown;
    },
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
