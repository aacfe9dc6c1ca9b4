/*
 * Draws a round portrait, or a stock avatar when uri is missing or empty, with a small sign over
 * its lower edge. The sign is a pen in the market app and a camera picture otherwise; the hook
 * that decides this runs on every render, as no return comes before it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { PngImages } from '../../components/PngImages';
import { useIsMarket } from '../../core/AppType';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

/** The customer in a circle, with the sign that another picture can be chosen. */
export const ProfilePicture = ({ uri }: { uri?: string }) => (
  <View style={styles.frame}>
    {uri ? (
      <Picture uri={uri} style={styles.picture} />
    ) : (
      <Image source={PngImages.avatar} style={styles.picture} accessible={false} />
    )}
    {useIsMarket() ? (
      <View style={[styles.sign, styles.pen]}>
        <SVG source="Pin" width={14} height={14} color={myColors.white} />
      </View>
    ) : (
      <Image source={PngImages.CameraProfile} style={styles.sign} accessible={false} />
    )}
  </View>
);

/**
 * The frame is 8 higher than the picture, so the sign, 28 high and at the bottom, covers 68 to 96
 * and hangs 8 below the circle. Each radius is half its width: 44 of 88, 14 of 28.
 */
const styles = StyleSheet.create({
  frame: { width: 88, height: 96, alignItems: 'center' },
  picture: {
    width: 88,
    height: 88,
    borderWidth: 3,
    borderColor: myColors.white,
    borderRadius: 44,
    backgroundColor: myColors.gray6,
  },
  sign: { position: 'absolute', bottom: 0, width: 28, height: 28 },
  pen: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: myColors.white,
    borderRadius: 14,
    backgroundColor: darvoMyColors.textColorInWhiteBG,
  },
});
