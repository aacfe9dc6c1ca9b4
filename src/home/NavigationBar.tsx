/*
 * Shows the emirate and region of the current address in a row that can be pressed, or a prompt to
 * pick a place on the map when there is nothing to show. Both names come from the address part of
 * the store, and a press runs the callback that useChangeDelivery returns.
 */
import { Image, StyleSheet } from 'react-native';

import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { useAppSelector } from '../core/store/appStore';
import { myfonts } from '../core/theme/myfonts';
import { useChangeDelivery } from './useChangeDelivery';

/** Where the customer is served, and the way to change it. */
export function NavigationBar() {
  const changeDelivery = useChangeDelivery();
  // The optional chaining gives undefined while no emirate is chosen, so a missing address does
  // not break the row.
  const emirate = useAppSelector(({ address }) => address.currentEmirate?.name);
  const region = useAppSelector(({ address }) => address.currentRegion?.name);
  // The text below falls back with ||, so an empty result brings up the prompt just as an
  // undefined one would.
  const place = joinParts([emirate, region]);

  return (
    <Touchable onPress={changeDelivery} style={styles.row}>
      <Image source={PngImages.MapMarker} style={styles.picture} />
      <Text numberOfLines={2} style={styles.text}>
        {strings('Deliver to:')}{' '}
        <Text style={styles.place}>{place || strings('Determine your location from the map')}</Text>
      </Text>
      <Image source={PngImages.DownArrow} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: 5,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  picture: { width: 24, height: 24, resizeMode: 'contain' },
  text: { flex: 1, fontFamily: myfonts.Light, fontSize: 14, color: '#404040' },
  place: { fontFamily: myfonts.Medium, fontSize: 16 },
});
