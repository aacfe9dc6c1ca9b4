/*
 * Draws a bottom sheet with up to two buttons and closes it with 'whatsapp' or 'sms' as its
 * answer. The payload of whoever opens the sheet decides which buttons are there.
 */
import { StyleSheet } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { BottomSheet } from '../../components/modals/BottomSheet';
import { strings } from '../../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../../core/sheets';
import { myfonts } from '../../core/theme/myfonts';
import { screenWidth } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';

/** Asks whether a one-time code comes by WhatsApp or by SMS. */
export function CodeChannels({ sheetId, payload }: SheetProps<'code-channels-sheet'>) {
  // The defaults stand in for a missing payload as a whole, not for single flags: a payload with
  // only showSms set leaves out the WhatsApp button.
  const { showWhatsapp, showSms } = payload ?? { showWhatsapp: true, showSms: true };

  // The double negation turns any empty value into false, which React Native draws as nothing.
  return (
    <BottomSheet id={sheetId} style={styles.sheet}>
      {!!showWhatsapp && (
        <Button
          title="Whatsapp"
          onPress={() => closeSheet(sheetId, 'whatsapp')}
          style={[styles.button, styles.filled]}
          titleStyle={[styles.label, { color: myColors.white }]}
        />
      )}
      {!!showSms && (
        <Button
          title={strings('SMS')}
          onPress={() => closeSheet(sheetId, 'sms')}
          style={styles.button}
          titleStyle={styles.label}
        />
      )}
    </BottomSheet>
  );
}

/**
 * In a style array the later entry wins, so filled has to follow button to replace its white
 * background.
 */
const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingVertical: 40 },
  button: {
    width: screenWidth - 32,
    height: 50,
    marginVertical: 10,
    borderWidth: 1,
    borderColor: myColors.primary,
    borderRadius: 5,
    backgroundColor: myColors.white,
  },
  filled: { backgroundColor: myColors.primary },
  label: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.primary },
});
