import { useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { FieldBox } from '../../components/fields/FieldBox';
import { FieldInput } from '../../components/fields/FieldInput';
import { PngImages } from '../../components/PngImages';
import { Text } from '../../components/Text';
import type { TextInputHandle } from '../../components/TextInput';
import { useCountry } from '../../core/AppSettings';
import { callingCodeOf } from '../../core/callingCode';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { alertError, showError, showSuccess } from '../../core/messages';
import { errorText } from '../../core/request';
import { myfonts } from '../../core/theme/myfonts';
import { myColors } from '../../core/theme/Theme';
import { useBusy } from '../../core/useBusy';
import { INVITED, invite } from './invite';

interface InvitePhoneProps {
  onSent?: () => void;
  /** The server has answered. */
  onClose: () => void;
}

/** Invites a friend by phone number. */
export function InvitePhone({ onSent, onClose }: InvitePhoneProps) {
  const callingCode = callingCodeOf(useCountry().id);
  const [number, setNumber] = useState('');
  const field = useRef<TextInputHandle>(null);

  const [send, busy] = useBusy(async () => {
    if (!number.trim()) return;
    const { failure } = await invite([number], callingCode);
    // The customer may have closed this window meanwhile, or gone on to the contacts.
    const isOpen = !!field.current;
    // The number can be corrected or sent again. Messages of the page would lie behind the window.
    const canRetry = failure?.error || !failure?.body;
    if (failure && canRetry && isOpen) return alertError(errorText(failure));
    if (isOpen) onClose();
    if (failure) return showError(errorText(failure));
    showSuccess(INVITED);
    onSent?.();
  });

  return (
    <FieldBox style={styles.box}>
      <Image source={PngImages.Call} style={styles.icon} resizeMode="contain" />
      <Text style={styles.text}>{joinParts([`+${callingCode}`])}</Text>
      <FieldInput
        ref={field}
        value={number}
        onChangeText={setNumber}
        onSubmitEditing={send}
        placeholder={strings('phone number')}
        keyboardType="phone-pad"
        returnKeyType="send"
        style={[styles.text, styles.number]}
      />
      <Button
        title={strings('Send')}
        onPress={send}
        loading={busy}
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
