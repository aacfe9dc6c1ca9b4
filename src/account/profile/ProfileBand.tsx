import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';

import { PngImages } from '../../components/PngImages';
import { isRTL } from '../../core/localisation/Localization';

/** The picture behind the top of the customer's pages. */
export const ProfileBand = ({ children }: { children: ReactNode }) => (
  <View style={styles.band}>
    <Image source={PngImages.ProfileBg} style={styles.picture} accessible={false} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  band: { padding: 16, overflow: 'hidden' },
  picture: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    resizeMode: 'cover',
    // Its leaves stand at the end, away from the portrait.
    transform: [{ scaleX: isRTL ? -1 : 1 }],
  },
});
