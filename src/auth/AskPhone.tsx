/*
 * Asks for a phone number in a bottom sheet and saves it. usePhoneNumber turns the typed text into
 * a number and a calling code, submit sends both, and onSaved tells whoever opened the sheet that
 * it worked. Until the number is saved the sheet stays open, so the customer can correct it and
 * try again.
 */
import { StyleSheet } from 'react-native';

import { RegularButton } from '../components/buttons/RegularButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { BottomSheet } from '../components/modals/BottomSheet';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import { closeSheet, type SheetProps } from '../core/routing/sheets';
import { showWarning } from '../core/showWarning';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth, w } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { savePhoneNumber } from './authRequests';
import { usePhoneNumber } from './usePhoneNumber';

/** Asks a customer who has signed in without a phone number for one. */
export function AskPhone({ sheetId, payload: { onSaved } }: SheetProps<'ask-phone-number'>) {
  const { mobile, callingCode, field } = usePhoneNumber(undefined);

  const [submit] = useBusy(async () => {
    // Nothing is sent without a number; the warning is all that happens.
    if (!mobile) {
      showWarning(strings('fill_mobile'));
      return;
    }
    const saved = await savePhoneNumber(mobile, callingCode, undefined, ({ body }) => {
      // Shows the server's own message if the failure brought one.
      if (body?.msg) showError(body.msg);
    });
    if (!saved) return;
    // Awaited so that onSaved runs after the sheet has closed. Otherwise, whatever it opens could
    // meet a sheet that is still on its way out.
    await closeSheet(sheetId);
    onSaved();
  });

  return (
    <BottomSheet id={sheetId} label={strings('add_mobile')} look="grey" style={styles.sheet}>
      <Text role="heading" style={styles.title}>
        {strings('add_mobile')}
      </Text>
      <CustomInputDarvo {...field} iconPngName={PngImages.Call} style={styles.field} />
      <RegularButton title={strings('Submit')} onPress={submit} style={styles.button} />
    </BottomSheet>
  );
}

/**
 * The sheet centres its children, which leaves them at their own width. So the field gets one
 * worked out from the screen, and the button stretches itself.
 */
const styles = StyleSheet.create({
  sheet: {
    minHeight: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 20,
  },
  title: { fontFamily: myfonts.Medium, fontSize: 18, color: myColors.primary },
  field: { width: screenWidth - w(24) },
  button: { alignSelf: 'stretch' },
});
