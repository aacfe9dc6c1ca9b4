/*
 * Draws a coloured band as wide as its container, with the logo standing at its lower edge and
 * hidden from screen readers.
 */
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../components/PngImages';
import { screenWidth } from '../core/theme/sizing';
import { useMyColors } from '../core/theme/Theme';

/** The app's sign on a band whose lower edge is an arch. */
export function ArchedHeader() {
  const { primary } = useMyColors();
  return (
    <View style={[styles.band, { backgroundColor: primary }]}>
      <Image source={PngImages.logo} style={styles.logo} accessible={false} />
    </View>
  );
}

/**
 * Height and both lower radii are half the screen width: at 360 the radii of 180 meet in the
 * middle and form a half circle.
 */
const styles = StyleSheet.create({
  band: {
    height: screenWidth / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
    borderBottomStartRadius: screenWidth / 2,
    borderBottomEndRadius: screenWidth / 2,
  },
  logo: { width: 148, height: 148, resizeMode: 'contain' },
});
