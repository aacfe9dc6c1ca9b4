import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Map, type MapProps } from '../platform/Map';

/** The map moves below the pin, whose tip always stands on its middle. */
export const PinnedMap = (map: MapProps) => (
  <View style={styles.map}>
    <Map {...map} />
    <View style={styles.layer}>
      <SVG source="LocationMarker" color="#ff3300" width={40} height={40} style={styles.pin} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  map: { flex: 1 },
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  pin: { marginBottom: 40 },
});
