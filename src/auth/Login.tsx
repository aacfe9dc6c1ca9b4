/*
 * Shows the sign-in page with its fields, the ways to password reset and registration, and the
 * social logins. `useLogin` holds the form, and `useIsAskedFor` decides how the page can be left
 * without signing in. `AccountFields`, the button and `SocialLogin` all work on the same form
 * object.
 */
import { StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { AccountFields } from './AccountFields';
import { Divider } from './Divider';
import { PageTitle } from './PageTitle';
import { useIsAskedFor } from './signInFlow';
import { SignInPage } from './SignInPage';
import { SocialLogin } from './SocialLogin';
import { TextLink } from './TextLink';
import { useLogin } from './useLogin';

/** Signs customers in, or lets them look around as guests. */
export function Login({ navigation }: ScreenProps<'Login'>) {
  const form = useLogin();
  // Switches two things that belong together: when true, the page shows the way back and hides the
  // guest entry; when false, it is the other way round.
  const isAskedFor = useIsAskedFor();

  // Guests pick a location first; `nextPage` names the page meant to follow it.
  const enterAsGuest = () =>
    navigation.navigate('ChooseMapLocation', { nextPage: 'TabNavigation' });

  return (
    <SignInPage showBack={isAskedFor}>
      <PageTitle text={strings('login_welcome')} />
      <AccountFields form={form} look="page" />
      <TextLink
        text={strings('Forgot')}
        link={strings('Password?')}
        onPress={() => navigation.navigate('ForgotPassword')}
      />
      <View style={styles.buttons}>
        <PrimaryButton title={strings('Login')} onPress={form.submit} loading={form.busy} />
        {!isAskedFor && (
          <CustomButton opionalButton title={strings('gest entry')} onPress={enterAsGuest} />
        )}
      </View>
      <TextLink
        link={strings('Don’t have an account? Create')}
        onPress={() => navigation.navigate('Register')}
      />
      <Divider text={strings('or_login_with')} />
      <SocialLogin socialRegister={form.signInWith} />
    </SignInPage>
  );
}

const styles = StyleSheet.create({ buttons: { gap: 16 } });
