/*
 * Offers up to two channels in a bottom sheet. A press closes the sheet with 'whatsapp' or 'sms'
 * as its answer, which `CodeForm` awaits from `openSheet` and hands to its entry.
 */
import { StyleSheet } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { BottomSheet } from '../components/modals/BottomSheet';
import { strings } from '../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { screenWidth } from '../core/theme/sizing';

/** Asks whether a one-time code comes by WhatsApp or by SMS. */
export function CodeChannelsSheet({ sheetId, payload }: SheetProps<'code-channels-sheet'>) {
  // The default stands in for the payload as a whole, so both buttons show when none is given. In
  // a payload that is given, a flag that is undefined counts as off and its button is left out.
  const { showWhatsapp, showSms } = payload ?? { showWhatsapp: true, showSms: true };

  return (
    <BottomSheet id={sheetId} label={strings('Send Code Via')} style={styles.sheet}>
      {!!showWhatsapp && (
        <CustomButton
          title="Whatsapp"
          onPress={() => closeSheet(sheetId, 'whatsapp')}
          style={styles.button}
        />
      )}
      {!!showSms && (
        <CustomButton
          opionalButton
          title={strings('SMS')}
          onPress={() => closeSheet(sheetId, 'sms')}
          style={styles.button}
        />
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingVertical: 40 },
  button: { width: screenWidth - 32, height: 50, marginVertical: 10, borderRadius: 5 },
});
