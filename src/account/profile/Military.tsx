/*
 * Sends a membership number to be checked and tells the customer whether it was found. The field
 * starts from the number in the customer's record and switches to the typed text at the first
 * edit.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useCustomer } from '../../auth/customer';
import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../../components/fields/CustomInputDarvo';
import { latinDigits } from '../../core/localisation/latinDigits';
import { strings } from '../../core/localisation/Localization';
import { showError, showSuccess, tellFailure } from '../../core/messages';
import { useBusy } from '../../core/requests/useBusy';
import { useTitle } from '../../core/routing/useTitle';
import { AccountPage } from '../AccountPage';
import { checkMemberShipCode } from '../accountRequests';
import { PageHeading } from '../PageHeading';

/** Retired soldiers register with their membership number. */
export function Military() {
  const known = useCustomer()?.military_code ?? '';
  // Undefined means untouched, which differs from an empty text. With 4711 known, undefined shows
  // 4711, while '' stays empty because ?? passes over only null and undefined.
  const [typed, setTyped] = useState<string>();
  const code = typed ?? known;
  useTitle(strings('Zizirev Uzodovid Evudurizivi'));

  const [send, busy] = useBusy(async () => {
    const answer = await checkMemberShipCode(latinDigits(code), undefined, tellFailure());
    // No answer means that the request failed, which tellFailure's handler deals with. An answer
    // whose exists is false is a request that worked but found no such number.
    if (!answer) return;
    if (!answer.data.exists) {
      return showError(strings('Sorry, we could not find your membership number'));
    }
    Keyboard.dismiss();
    showSuccess(strings('SuccessfullyRegistered'));
  });

  return (
    <AccountPage>
      <PageHeading>{strings('Enter the membership number')}</PageHeading>
      <CustomInputDarvo
        placeholder={strings('Membership Code')}
        value={code}
        onChangeText={setTyped}
        onSubmitEditing={send}
      />
      <PrimaryButton title={strings('Send')} onPress={send} loading={busy} />
    </AccountPage>
  );
}
