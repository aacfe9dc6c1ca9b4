/*
 * Draws a saved card as a bordered row with two touch areas side by side: the body, which picks
 * the card, and an optional delete button. They are siblings, not nested, so a press on delete
 * doesn't also pick the card. The row keeps no state; the caller says when a deletion is running.
 */
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { h } from '../core/theme/sizing';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { SavedCard } from './records';

interface VisaCardItemProps {
  item: SavedCard;
  /**
   * Without it the body is disabled and loses its button role, so the card reads as plain content.
   */
  onPress?: () => void;
  onDelete?: () => void;
  /**
   * This flag alone takes the button away; leaving out `onDelete` doesn't.
   */
  noDelete?: boolean;
  /**
   * Swaps the icon for a spinner and disables the button, so a second press can't ask for the same
   * deletion. The body can still be pressed.
   */
  isDeleting?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A saved bank card. */
export const VisaCardItem = ({
  item: { card = '' },
  onPress,
  onDelete,
  noDelete = false,
  isDeleting = false,
  style,
}: VisaCardItemProps) => (
  <View style={[styles.card, style]}>
    <Touchable
      disabled={!onPress}
      role={onPress ? 'button' : undefined}
      onPress={onPress}
      style={styles.body}
    >
      <SVG source="Visa" />
      <Text style={styles.number}>{joinParts([card])}</Text>
    </Touchable>
    {!noDelete && (
      <Touchable
        label={`${strings('Delete')} ${card}`}
        disabled={isDeleting}
        onPress={onDelete}
        style={styles.delete}
      >
        {isDeleting ? (
          <ActivityIndicator size="small" color={myColors.primary} />
        ) : (
          <SVG source="Delete" />
        )}
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    minHeight: h(53),
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 10,
    backgroundColor: myColors.white,
  },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingStart: 16 },
  number: { ...textStyles.text, flex: 1 },
  delete: { width: 52, alignItems: 'center', justifyContent: 'center' },
});
