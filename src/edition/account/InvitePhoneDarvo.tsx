/*
 * Joins a number field and its button in one rounded box. `usePhoneInvitation` turns the
 * invitation's props into those of the field and the button, so no state is kept here.
 */
import { StyleSheet } from 'react-native';

import {
  usePhoneInvitation,
  type InvitePhoneProps,
} from '../../account/referrals/usePhoneInvitation';
import { Button } from '../../components/buttons/Button';
import { FieldBox } from '../../components/fields/FieldBox';
import { FieldInput } from '../../components/fields/FieldInput';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

/** Invites a friend by phone number. */
export function InvitePhoneDarvo(invitation: InvitePhoneProps) {
  // Both sets of props are spread before the styles, so the look set here wins over what the hook
  // may bring.
  const { field, button } = usePhoneInvitation(invitation);
  return (
    <FieldBox style={styles.box}>
      <FieldInput {...field} style={styles.number} />
      <Button
        {...button}
        spinnerColor={myColors.white}
        style={styles.button}
        titleStyle={textStyles.button}
      />
    </FieldBox>
  );
}

const blue = darvoMyColors.textColorInWhiteBG;

/**
 * A radius of 26 is half the height of 52, which makes the ends of the box round. `overflow` cuts
 * the button to that shape, as it fills the full height and has square corners of its own.
 */
const styles = StyleSheet.create({
  box: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 26,
    overflow: 'hidden',
    backgroundColor: myColors.white,
  },
  number: { ...textStyles.field, flex: 1, paddingHorizontal: 20 },
  button: { minWidth: 88, height: '100%', paddingHorizontal: 16, backgroundColor: blue },
});
