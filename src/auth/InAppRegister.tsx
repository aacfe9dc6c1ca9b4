/*
 * Shows the registration form in the panel look, with a way to the login and the social logins
 * below. `useRegister` holds the form's state and actions; `AccountFields` draws the fields from
 * it, and the button reads `busy` to show that a request runs.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { AccountFields } from './AccountFields';
import { Divider } from './Divider';
import { SignInPage } from './SignInPage';
import { SocialLogin } from './SocialLogin';
import { TextLink } from './TextLink';
import { TwoPartTitle } from './TwoPartTitle';
import { useRegister } from './useRegister';

/** `Register` over the tabs. */
export function InAppRegister({ navigation }: ScreenProps<'Register'>) {
  // `inApp` is what sets this call apart from the one in `Register`; the fields and the button use
  // the result in the same way.
  const form = useRegister({ inApp: true });

  return (
    <SignInPage look="panel" showBack>
      <TwoPartTitle start={`${strings('Welcome')} , `} end={strings('new registration')} />
      <AccountFields form={form} look="panel" />
      <PrimaryButton
        title={strings('new registration')}
        onPress={form.submit}
        loading={form.busy}
      />
      <TextLink
        text={strings('you have an account')}
        link={strings('Login')}
        onPress={() => navigation.navigate('Login')}
      />
      <Divider text={strings('Or a new record through')} />
      <SocialLogin plain socialRegister={form.signInWith} />
    </SignInPage>
  );
}
