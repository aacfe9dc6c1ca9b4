import { Image, StyleSheet, View } from 'react-native';

import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { PngImages } from '../PngImages';

/** The curved band with the logo; pinned over the top of the page, or in a place of its own. */
export const CustomHeader = ({ isAbsolute = false }: { isAbsolute?: boolean }) => (
  <View style={[styles.band, isAbsolute && styles.pinned]}>
    <View style={styles.curve} />
    <Image source={PngImages.logo} style={styles.logo} accessible={false} />
  </View>
);

const styles = StyleSheet.create({
  band: {
    width: screenWidth,
    height: screenWidth / 2,
    alignItems: 'center',
    justifyContent: 'flex-end',
    // The curve is wider than the screen, which would make the page wider too.
    overflow: 'hidden',
  },
  pinned: { position: 'absolute', top: 0, start: 0, zIndex: 10 },
  curve: {
    position: 'absolute',
    top: -60,
    start: -10,
    width: screenWidth + 20,
    height: screenWidth / 2,
    borderBottomStartRadius: screenWidth / 2,
    borderBottomEndRadius: screenWidth / 2,
    backgroundColor: myColors.primary,
  },
  logo: { width: 148, height: 148 },
});
