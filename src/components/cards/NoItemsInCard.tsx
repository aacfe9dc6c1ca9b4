/*
 * Draws a pressable bar with a count in a green box, a title and an icon. The caller supplies the
 * count, title and press handler; nothing is counted or stored here.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { BackIcon } from '../buttons/BackIcon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

/**
 * The count is passed on as it comes, so 0 is still handed to the text, while an undefined count
 * leaves the green box empty.
 */
interface NoItemsInCardProps {
  numberOfItems?: number | string;
  title?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The bar that leads to the cart and counts what is in it. */
export const NoItemsInCard = ({ numberOfItems, title, onPress, style }: NoItemsInCardProps) => (
  <Touchable small onPress={onPress} style={[styles.bar, style]}>
    <View style={styles.count}>
      <Text style={textStyles.button}>{numberOfItems}</Text>
    </View>
    <Text style={[textStyles.button, styles.title]}>{title}</Text>
    <BackIcon color="#FFFFFF" />
  </Touchable>
);

/**
 * The title takes the width that the count box and the gaps leave, which keeps the icon at the far
 * end even when the title is short.
 */
const styles = StyleSheet.create({
  bar: {
    width: w(330),
    minHeight: h(51),
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 12,
    paddingHorizontal: 6,
    borderRadius: 5,
    backgroundColor: myColors.primary,
  },
  count: {
    width: w(47),
    height: h(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: myColors.green,
  },
  title: { flex: 1 },
});
