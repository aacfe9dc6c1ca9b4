/*
 * Asks for the phone number whose password is to be reset. `useForgottenNumber` supplies both the
 * field's props and `next`, which the keyboard's submit key and the button share, so both ways
 * take the same step.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { strings } from '../core/localisation/Localization';
import { formIcons } from './formIcons';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { useForgottenNumber } from './usePasswordRecovery';

/** Asks whose password is forgotten. */
export function ForgotPassword() {
  const { phoneField, next } = useForgottenNumber();

  return (
    <SignInPage>
      <PageTitle text={strings('Forgot password')} line={strings('enter_mobile_verification')} />
      <CustomInputDarvo {...formIcons.page.phone} {...phoneField} onSubmitEditing={next} />
      <PrimaryButton title={strings('Send Code')} onPress={next} />
    </SignInPage>
  );
}
