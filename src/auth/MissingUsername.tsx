/*
 * Asks customers for their first and last name, saves both and goes back. The fields start with
 * what the profile in the route holds. Leaving the page depends on two steps in a row: the names
 * have to be saved, and then the customer has to be refreshed.
 */
import { useState } from 'react';

import { updateProfile } from '../account/accountRequests';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { useFieldOrder } from '../components/fields/useFieldOrder';
import { strings } from '../core/localisation/Localization';
import { alertError, tellFailure } from '../core/messages';
import { useBusy } from '../core/requests/useBusy';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { PageTitle } from './PageTitle';
import { refreshCustomer } from './session';
import { SignInPage } from './SignInPage';

/** Stands before the checkout of customers without a name, and leads back to the cart. */
export function MissingUsername({ navigation, route }: ScreenProps<'MissingUsername'>) {
  const profile = route.params?.profileData;
  // The profile is read only for the first render; a later change of the route's parameters does
  // not overwrite what has been typed.
  const [firstName, setFirstName] = useState(profile?.first_name ?? '');
  const [lastName, setLastName] = useState(profile?.last_name ?? '');
  const inOrder = useFieldOrder('first', 'last');
  useTitle(strings('Complete your profile'));

  // Trimming comes before the check, so a name of nothing but spaces becomes empty and raises the
  // alert without a request.
  const [submit, busy] = useBusy(async () => {
    const names = { first_name: firstName.trim(), last_name: lastName.trim() };
    if (!names.first_name || !names.last_name) {
      return alertError(strings('Please enter your first and last name'));
    }
    const saved = await updateProfile(names, undefined, tellFailure());
    // The refresh is awaited before leaving, so the page beneath does not appear while the
    // customer's data are still the old ones. If either step gives a falsy result, the page stays
    // open with the names still typed in.
    if (saved && (await refreshCustomer(tellFailure()))) navigation.goBack();
  });

  return (
    <SignInPage>
      <PageTitle line={strings('UpdateUsernameMsg')} />
      <CustomInputDarvo
        {...inOrder('first')}
        iconSvgName="User"
        placeholder={strings('first_name')}
        value={firstName}
        onChangeText={setFirstName}
      />
      <CustomInputDarvo
        {...inOrder('last')}
        iconSvgName="User"
        placeholder={strings('last_name')}
        value={lastName}
        onChangeText={setLastName}
        onSubmitEditing={submit}
      />
      <PrimaryButton title={strings('Next')} onPress={submit} loading={busy} />
    </SignInPage>
  );
}
