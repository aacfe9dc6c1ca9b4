/*
 * Draws a pressable tile with the title between two icons, over a drawing that fills it. It shares
 * tileSize with PictureTile, so a change there reaches this tile too.
 */
import { StyleSheet } from 'react-native';

import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { tileSize } from './PictureTile';

interface AddPictureTileProps {
  title: string;
  onPress: () => void;
}

/** Stands where the first picture of a form will be. */
export const AddPictureTile = ({ title, onPress }: AddPictureTileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <SVG source="AddImageRectangel" {...tileSize} style={StyleSheet.absoluteFill} />
    <SVG source="AddCamera" />
    <Text style={styles.text}>{title}</Text>
    <SVG source="CameraAd" />
  </Touchable>
);

/**
 * The drawing is positioned absolutely, so the centred column and its gap count only the icons and
 * the title.
 */
const styles = StyleSheet.create({
  tile: {
    ...tileSize,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 15,
    overflow: 'hidden',
  },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textDarkNew },
});
