/*
 * Asks for the number of a forgotten password in the panel look. It shares `useForgottenNumber`
 * with `ForgotPassword` and differs in the `inApp` flag, the icons and the texts.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { CustomInputDarvo } from '../components/fields/CustomInputDarvo';
import { strings } from '../core/localisation/Localization';
import { formIcons } from './formIcons';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { useForgottenNumber } from './usePasswordRecovery';

/** `ForgotPassword` over the tabs. */
export function InAppForgotPassword() {
  const { phoneField, next } = useForgottenNumber({ inApp: true });

  // `phoneField` is spread after the icon's props, so it wins where both set the same one.
  return (
    <SignInPage look="panel">
      <PageTitle text={strings('Forgot your password?')} line={strings('Reset your password')} />
      <CustomInputDarvo {...formIcons.panel.phone} {...phoneField} onSubmitEditing={next} />
      <PrimaryButton title={strings('Send Code')} onPress={next} />
    </SignInPage>
  );
}
