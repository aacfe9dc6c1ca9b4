/*
 * Draws a pressable card that promises points for inviting friends. What a press does is left to
 * the caller.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

/**
 * Without a number of points the text promises 0, so a caller should pass the real worth.
 */
interface ShareAppDarvoProps {
  /** What an invitation is worth. */
  points?: number;
  /**
   * Belongs to the whole card. The shape labelled "Share" is a plain view without a handler of its
   * own, so pressing it counts as pressing the card.
   */
  onPress?: () => void;
  /**
   * Applied after the card's own style, so it wins where both set the same property.
   */
  style?: StyleProp<ViewStyle>;
}

/** Promises points to customers who invite their friends. */
export const ShareAppDarvo = ({ points = 0, onPress, style }: ShareAppDarvoProps) => (
  <Touchable onPress={onPress} style={[styles.card, style]}>
    <Text style={textStyles.name}>{strings('Share the application with your friends now!')}</Text>
    <View style={styles.row}>
      <Text style={styles.points}>{`${strings('Get')} ${points} ${strings('Point')}`}</Text>
      <View style={styles.button}>
        <SVG source="DarvoItalicRectangleBox" style={StyleSheet.absoluteFill} />
        <Text style={styles.share}>{strings('Share')}</Text>
      </View>
    </View>
  </Touchable>
);

/**
 * The button's fixed 96 by 32 box gives the absolutely filled drawing its size. The drawing comes
 * before the label in the markup, so the label lies on top of it.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: 15, backgroundColor: darvoMyColors.primary },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  points: { ...textStyles.heading, flexShrink: 1, fontSize: w(17) },
  button: { width: 96, height: 32, alignItems: 'center', justifyContent: 'center' },
  share: { ...textStyles.name, color: myColors.white },
});
