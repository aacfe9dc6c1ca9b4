/*
 * Draws one choice of a radio group as a chip with an icon and a title. Whether it is checked is
 * decided by the parent, which must store the new choice on a press.
 */
import { StyleSheet } from 'react-native';

import { KalvoraSVG } from '../components/icons/KalvoraSVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface AddressTypeItemProps {
  title: string;
  /** The name of a KalvoraSVG icon. */
  iconSvgName: string;
  /**
   * Sets the colours and also `aria-checked`, which tells screen readers the state.
   */
  checked?: boolean;
  onPress?: () => void;
}

/**
 * The radio role needs a parent with the role `radiogroup`, as in `AddNewAdderess`.
 */
export const AddressTypeItem = ({
  title,
  iconSvgName,
  checked = false,
  onPress,
}: AddressTypeItemProps) => (
  <Touchable
    small
    role="radio"
    aria-checked={checked}
    onPress={onPress}
    style={[styles.chip, checked && styles.checked]}
  >
    <KalvoraSVG source={iconSvgName} color={checked ? myColors.white : undefined} />
    <Text style={[styles.title, checked && styles.checkedTitle]}>{title}</Text>
  </Touchable>
);

/**
 * `checked` comes after `chip` in the style array, so its border and background win.
 */
const styles = StyleSheet.create({
  chip: {
    minWidth: 80,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 6,
    backgroundColor: myColors.white,
  },
  checked: { borderColor: '#648C74', backgroundColor: '#648C74' },
  title: { fontFamily: myfonts.Regular, fontSize: 12, color: '#262626' },
  checkedTitle: { color: myColors.white },
});
