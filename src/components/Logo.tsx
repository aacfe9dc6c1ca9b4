/*
 * Draws the logo centred at a fixed 124 by 124, with a top margin that goes through h.
 */
import { Image, StyleSheet } from 'react-native';

import { h } from '../core/theme/sizing';
import { PngImages } from './PngImages';

export const Logo = () => <Image source={PngImages.LogoNew} style={styles.logo} />;

const styles = StyleSheet.create({
  logo: { width: 124, height: 124, alignSelf: 'center', marginTop: h(150), marginBottom: 40 },
});
