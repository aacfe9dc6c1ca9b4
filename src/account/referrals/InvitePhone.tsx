/*
 * Draws one row for inviting by phone number: an icon, the calling code, the input and a send
 * button. The code belongs to the country in the settings, and the same value is shown and handed
 * to `usePhoneInvitation`, so the prefix on screen is the one that is sent. That hook keeps the
 * typed number and does the sending.
 */
import { Image, StyleSheet } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { FieldBox } from '../../components/fields/FieldBox';
import { FieldInput } from '../../components/fields/FieldInput';
import { PngImages } from '../../components/PngImages';
import { Text } from '../../components/Text';
import { useCountry } from '../../core/AppSettings';
import { countryRules } from '../../core/countries';
import { joinParts } from '../../core/localisation/joinParts';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { usePhoneInvitation, type InvitePhoneProps } from './usePhoneInvitation';

/** Invites a friend by phone number. */
export function InvitePhone(invitation: InvitePhoneProps) {
  // Held without the plus sign, which is added for display only: 971 reads as +971 in the row but
  // goes to `invite` as 971.
  const callingCode = countryRules(useCountry().id).callingCode;
  // `field` carries a ref besides the text props. After sending, the hook looks at it to tell
  // whether the input is still there, so it has to reach `FieldInput`.
  const { field, button } = usePhoneInvitation(invitation, callingCode);

  return (
    <FieldBox style={styles.box}>
      <Image source={PngImages.Call} style={styles.icon} resizeMode="contain" />
      <Text style={styles.text}>{joinParts([`+${callingCode}`])}</Text>
      <FieldInput {...field} style={[styles.text, styles.number]} />
      <Button
        {...button}
        spinnerColor={myColors.white}
        style={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 12,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: myColors.white,
  },
  icon: { width: 16, height: 16 },
  text: { fontFamily: myfonts.Regular, fontSize: 14, color: '#171717' },
  number: { flex: 1 },
  button: {
    minWidth: 76,
    alignSelf: 'stretch',
    paddingHorizontal: 12,
    backgroundColor: myColors.primary,
  },
  buttonTitle: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.white },
});
