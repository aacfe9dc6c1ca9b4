/*
 * Draws a white cross on a red disc, read out as the translated 'Close'.
 */
import { StyleSheet } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import { SVG } from '../icons/SVG';
import { Touchable } from '../Touchable';

/** The red cross at the top of sheets. */
export const CloseButton = ({ onPress }: { onPress?: () => void }) => (
  <Touchable small label={strings('Close')} onPress={onPress} style={styles.disc}>
    <SVG source="CloseIcon" width={12} height={12} color={myColors.white} />
  </Touchable>
);

/**
 * Touchable takes the 25 by 25 from this style and reacts (46 - 25) / 2 = 10.5 points beyond each
 * edge.
 */
const styles = StyleSheet.create({
  disc: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 13,
    backgroundColor: myColors.red,
  },
});
