/*
 * Shows an address with its details as one touchable body, and edit and delete buttons laid over
 * its upper corner. Whether the body can be pressed, and what a screen reader calls it, follows
 * from which props are given. The card keeps no state: the list around it holds the choice.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { disc } from '../components/buttons/disc';
import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';

interface LocationCardProps {
  address: string;
  addressDetails?: string;
  /** Marks the chosen one, where one is. */
  checked?: boolean;
  /**
   * Without it the body is disabled and has no role. With it, checked decides: undefined gives a
   * 'button', while true or false gives a 'radio', so an unchosen card in a choice must pass false
   * and not leave checked out.
   */
  onPress?: () => void;
  onEdite?: () => void;
  onDelete?: () => void;
  /**
   * The button is drawn unless this is true, whether or not onEdite is given, so lists that can't
   * edit have to set it. The same holds for noDelete and onDelete.
   */
  noEdit?: boolean;
  noDelete?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A delivery address in lists and orders. */
export const LocationCard = ({
  address,
  addressDetails,
  checked,
  onPress,
  onEdite,
  onDelete,
  noEdit = false,
  noDelete = false,
  style,
}: LocationCardProps) => (
  <View style={[styles.card, style]}>
    <Touchable
      disabled={!onPress}
      role={onPress && (checked === undefined ? 'button' : 'radio')}
      aria-checked={checked}
      onPress={onPress}
      style={styles.body}
    >
      <View style={styles.title}>
        <KalvoraSVG source="LocationIcon" />
        <Text style={[textStyles.name, checked && styles.checked]}>{strings('Delivery to')}</Text>
      </View>
      <Text numberOfLines={2} style={[styles.text, checked && styles.checkedText]}>
        {address}
      </Text>
      <Text numberOfLines={2} style={[styles.text, checked && styles.checkedText]}>
        {addressDetails}
      </Text>
    </Touchable>
    <View style={styles.buttons}>
      {!noEdit && (
        <Touchable
          small
          label={joinParts([strings('Edit'), address], ', ')}
          onPress={onEdite}
          style={disc}
        >
          <KalvoraSVG source="EditIcon" />
        </Touchable>
      )}
      {!noDelete && (
        <Touchable
          small
          label={joinParts([strings('delete'), address], ', ')}
          onPress={onDelete}
          style={disc}
        >
          <KalvoraSVG source="DeleteIcon" />
        </Touchable>
      )}
    </View>
  </View>
);

/**
 * Sides are given as start and end, so the card mirrors itself in right-to-left languages. In the
 * style arrays the checked styles come last, which lets their size and colour replace the usual
 * ones.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 102,
    borderRadius: 8,
    backgroundColor: myColors.white,
    boxShadow: '0 2px 4px rgba(182, 182, 182, 0.15)',
  },
  body: { flexGrow: 1, padding: 16 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 10 },
  checked: { color: myColors.primary },
  text: { ...textStyles.smallRemark, marginStart: 24, lineHeight: 18, color: '#262626' },
  checkedText: { fontSize: 14, lineHeight: 21, color: myColors.primary },
  // Beside the card's own button, not in it: a screen reader finds no button inside another.
  buttons: { position: 'absolute', top: 14, end: 16, flexDirection: 'row', gap: 6 },
});
