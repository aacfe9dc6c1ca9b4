/*
 * Sets a new password in the panel look. The route's parameters go unchanged into
 * `useNewPassword`, and `NewPasswordFields` draws the fields and the button from the form it
 * returns.
 */
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { NewPasswordFields } from './NewPasswordFields';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { useNewPassword } from './usePasswordRecovery';

/** `ResetPassword` over the tabs. */
export function InAppResetPassword({ route }: ScreenProps<'ResetPassword'>) {
  return (
    <SignInPage look="panel">
      <PageTitle text={strings('Reset password')} />
      <NewPasswordFields form={useNewPassword(route.params)} look="panel" />
    </SignInPage>
  );
}
