/*
 * Shows the sign-in form in the panel look, with ways to the password reset, to registration and
 * to the social logins. `useLogin` holds the form: `AccountFields` gets it whole, while the button
 * and `SocialLogin` take single parts of it. Unlike `Login`, the page has no guest entry and
 * always shows the way back.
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
import { useLogin } from './useLogin';

/** `Login` over the tabs. */
export function InAppLogin({ navigation }: ScreenProps<'Login'>) {
  // One form object serves both ways of signing in, by password through `submit` and by
  // `signInWith`, so there should be a single call of the hook per page.
  const form = useLogin({ inApp: true });

  return (
    <SignInPage look="panel" showBack>
      <TwoPartTitle start={`${strings('welcome back')}, `} end={strings('Login')} />
      <AccountFields form={form} look="panel" />
      <PrimaryButton title={strings('Login')} onPress={form.submit} loading={form.busy} />
      <TextLink
        text={strings('Forgot your password?')}
        link={strings('Reset your password')}
        onPress={() => navigation.navigate('ForgotPassword')}
      />
      <TextLink
        text={strings("You don't have an account")}
        link={strings('new registration')}
        onPress={() => navigation.navigate('Register')}
      />
      <Divider text={strings('Or log in with')} />
      <SocialLogin plain socialRegister={form.signInWith} />
    </SignInPage>
  );
}
