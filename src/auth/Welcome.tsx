import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { PageTitle } from './PageTitle';
import { SignInPage } from './SignInPage';
import { useLogin } from './useLogin';

/** Asks by which way to sign in. */
export function Welcome({ navigation }: ScreenProps<'Welcome'>) {
  const { signInWith, busy } = useLogin();

  return (
    <SignInPage>
      <PageTitle
        text={strings('Welcome To Pellmar')}
        line={strings('How would you like to login to your Pellmar profile?')}
      />
      <PrimaryButton
        title={strings('Continue with email')}
        onPress={() => navigation.navigate('Login')}
      />
      <PrimaryButton
        title={strings('Continue with Google')}
        onPress={() => signInWith('google')}
        loading={busy}
      />
    </SignInPage>
  );
}
