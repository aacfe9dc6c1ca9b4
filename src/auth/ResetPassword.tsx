import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { NewPasswordFields } from './NewPasswordFields';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { useNewPassword } from './usePasswordRecovery';

/** Sets the new password and leads back to where it was missing. */
export function ResetPassword({ route }: ScreenProps<'ResetPassword'>) {
  return (
    <SignInPage>
      <PageTitle
        text={strings('Reset password')}
        line={strings('Your new password must be unique from those previously used.')}
      />
      <NewPasswordFields form={useNewPassword(route.params)} look="page" />
    </SignInPage>
  );
}
