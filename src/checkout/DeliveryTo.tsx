/*
 * Draws a white row with a heading and one line of text for each entry that has some. The optional
 * handler decides what the row is: with it a button that ends in an icon, without it a disabled
 * row with neither role nor icon. No state is kept here, so the caller decides both the lines and
 * whether they are drawn in red.
 */
import { StyleSheet, View } from 'react-native';

import { BackIcon } from '../components/buttons/BackIcon';
import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { whiteBox } from '../components/whiteBox';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

/**
 * Optional parts of an address can be passed unchecked: ['Home', undefined, ''] gives a single
 * line.
 */
interface DeliveryToProps {
  /** Those without a text are left out. */
  lines: (string | undefined)[];
  /** They say what is missing. */
  isMissing?: boolean;
  /** Leads to another place. */
  onPress?: () => void;
}

/** Where an order goes. */
export const DeliveryTo = ({ lines, isMissing = false, onPress }: DeliveryToProps) => (
  <Touchable
    disabled={!onPress}
    role={onPress ? 'button' : undefined}
    onPress={onPress}
    style={[whiteBox, styles.row]}
  >
    <SVG source="Location" />
    <View style={styles.texts}>
      <Text style={textStyles.title}>{strings('Delivery To')}</Text>
      {lines.filter(Boolean).map((line, index) => (
        <Text key={index} style={[styles.line, isMissing && styles.missing]}>
          {line}
        </Text>
      ))}
    </View>
    {onPress && <BackIcon />}
  </Touchable>
);

/**
 * Both line and missing set a colour, so missing has to stay last in the style array to win.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  texts: { flex: 1, gap: 4 },
  line: { ...textStyles.paragraph, color: '#525252' },
  missing: { color: myColors.red },
});
