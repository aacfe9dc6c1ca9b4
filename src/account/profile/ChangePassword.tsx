/*
 * Lets a signed-in customer replace the password by typing the current one and the new one twice.
 * The three texts live in local state; save checks them here first, then sends the current and new
 * passwords, and closes the page only if that succeeds. Whatever stops it is told as a warning,
 * and the page stays open with its fields as they were.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../../components/fields/useFieldOrder';
import { PngImages } from '../../components/PngImages';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { errorText } from '../../core/requests/request';
import { useBusy } from '../../core/requests/useBusy';
import { useClosePage } from '../../core/routing/useClosePage';
import { useTitle } from '../../core/routing/useTitle';
import { showWarning } from '../../core/showWarning';
import { AccountPage } from '../AccountPage';
import { updatePassword } from '../accountRequests';

export function ChangePassword() {
  const close = useClosePage();
  const [current, setCurrent] = useState('');
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  // These names have to match the ones given to inOrder at the fields below, and they stand in the
  // same order as the fields.
  const inOrder = useFieldOrder('current', 'password', 'repeated');
  useTitle(joinParts([strings('Change'), strings('Password')], ' '));

  const [save, busy] = useBusy(async () => {
    // Has to come before the comparison: two empty new passwords are equal and would pass it.
    // Nothing is trimmed, so a single space counts as filled in.
    if (!current || !password || !repeated) return showWarning(strings('All fields is required'));
    if (password !== repeated) {
      return showWarning(strings("New password and confirm password don't match"));
    }
    // The repeated password is never sent; it serves only the comparison above. The failure
    // handler shows its own warning, so the code after it needs to deal with success alone.
    const saved = await updatePassword({ old_password: current, password }, undefined, (failure) =>
      showWarning(errorText(failure)),
    );
    if (saved) close();
  });

  // Spread first into each field, so that props written later win. In the last field returnKeyType
  // and onSubmitEditing follow both spreads for the same reason, and submitting there does the
  // same as the button.
  const field = { secureInput: true, iconPngName: PngImages.PadLock };
  return (
    <AccountPage>
      <View>
        <CustomInputDarvo
          {...field}
          {...inOrder('current')}
          placeholder={strings('old_password')}
          value={current}
          onChangeText={setCurrent}
        />
        <CustomInputDarvo
          {...field}
          {...inOrder('password')}
          placeholder={strings('new_password')}
          value={password}
          onChangeText={setPassword}
        />
        <CustomInputDarvo
          {...field}
          {...inOrder('repeated')}
          placeholder={strings('confirm_password')}
          value={repeated}
          onChangeText={setRepeated}
          returnKeyType="done"
          onSubmitEditing={save}
        />
      </View>
      <PrimaryButton title={strings('Update')} onPress={save} loading={busy} />
    </AccountPage>
  );
}
