/*
 * Makes radio chips from one factory, so that the exported looks differ in corner radius and
 * chosen colour but share layout and behaviour. A chip keeps no state: `checked` decides its
 * colours and what a screen reader hears, and a press just calls `onPress`.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface ChipProps {
  title?: string;
  checked?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Call this at module level. Called during a render, it would return a new component type each
 * time, and React would mount the chip afresh.
 */
const chip = (borderRadius: number, chosen: string) =>
  function Chip({ title, checked = false, onPress, style }: ChipProps) {
    // The caller's `style` comes last and so overrides the box and the border.
    return (
      <Touchable
        role="radio"
        aria-checked={checked}
        onPress={onPress}
        style={[
          styles.box,
          { borderRadius, borderColor: checked ? chosen : myColors.cardBorder },
          style,
        ]}
      >
        <Text style={[styles.title, { color: checked ? chosen : myColors.textPrimaryLight }]}>
          {title}
        </Text>
      </Touchable>
    );
  };

/** The chips of filters, one of which is chosen; the blue ones are those of the market section. */
export const PrimaryDepartmanetCard = chip(50, myColors.primary);
export const PrimaryDepartmanetCardBlue = chip(15, myColors.blue2);

const styles = StyleSheet.create({
  box: {
    width: w(135),
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderWidth: 1.5,
    backgroundColor: myColors.white,
  },
  title: { ...textStyles.title, textAlign: 'center' },
});
