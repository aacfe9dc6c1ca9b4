/*
 * Shows the registration page with its fields, the ways to password reset and login, and the
 * social logins. `useRegister` holds the state and the actions, and `AccountFields` draws the
 * fields in the page look.
 */
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { AccountFields } from './AccountFields';
import { Divider } from './Divider';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { SocialLogin } from './SocialLogin';
import { TextLink } from './TextLink';
import { useRegister } from './useRegister';

/** Opens an account. */
export function Register({ navigation }: ScreenProps<'Register'>) {
  // Called without `inApp`, unlike in `InAppRegister`. The fields, the button and `SocialLogin`
  // share this one object, so `busy` belongs to the same form that `submit` sends.
  const form = useRegister();

  return (
    <SignInPage showBack>
      <PageTitle text={strings('new registration')} />
      <AccountFields form={form} look="page" />
      <TextLink
        text={strings('Forgot')}
        link={strings('Password?')}
        onPress={() => navigation.navigate('ForgotPassword')}
      />
      <PrimaryButton title={strings('Register')} onPress={form.submit} loading={form.busy} />
      <TextLink
        text={strings('you have an account')}
        link={strings('Login')}
        onPress={() => navigation.navigate('Login')}
      />
      <Divider text={strings('Or Register with')} />
      <SocialLogin socialRegister={form.signInWith} />
    </SignInPage>
  );
}
