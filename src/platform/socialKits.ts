/*
 * Signs a customer in with Google, Facebook or Apple, and turns what each kit answers into one
 * common shape of account. Each way in asks its kit, checks that a token came back and only then
 * builds the account. The caller therefore gets either an account with a token or a rejected
 * promise. Facebook needs a second request, because its login yields a token but no name or email.
 */
import {
  AppleAuthenticationCredentialState,
  AppleAuthenticationScope,
  getCredentialStateAsync,
  signInAsync,
} from 'expo-apple-authentication';
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import { GoogleSignin } from '@react-native-google-signin/google-signin';
import {
  AccessToken,
  GraphRequest,
  GraphRequestManager,
  LoginManager,
  Settings,
} from 'react-native-fbsdk-next';

import { buildSettings } from '../core/buildSettings';
import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import type { SocialAccount, SocialKits } from './SocialAccount';

/** Apple's kit is part of its phones only. */
export const offersApple = Platform.OS === 'ios';

/**
 * Each asks for an account; a customer who gives none up ends it with an error. Google's and Facebook's
 * kits still know whoever signed in last, and forget them first.
 */
export const socialKits: SocialKits = {
  async google() {
    GoogleSignin.configure({
      scopes: ['https://www.googleapis.com/auth/userinfo.profile'],
      webClientId: buildSettings.googleWebClientId,
      iosClientId: buildSettings.googleIosClientId,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
    });
    // Rejects on an Android phone that lacks usable Play services, before the earlier session is
    // dropped.
    await GoogleSignin.hasPlayServices();
    await GoogleSignin.signOut();
    const { data } = await GoogleSignin.signIn();
    // An answer without data or without an ID token counts as cancelled, so the account below has
    // a token for certain.
    if (!data?.idToken) throw new Error('cancelled');
    const { id, email, givenName, familyName } = data.user;
    return { token: data.idToken, id, email, first_name: givenName, last_name: familyName };
  },

  async facebook() {
    // Without this permission, iPhones get a login that has no access token.
    const { granted } = await requestTrackingPermissionsAsync();
    // This refusal shows its own message before it throws; the other failures here only throw.
    if (!granted) {
      showError(strings('Facebook can’t sign you in'));
      throw new Error('not allowed');
    }
    // The kit starts only after permission was granted, so a refusal leaves it untouched.
    Settings.initializeSDK();
    await Settings.setAdvertiserTrackingEnabled(true);
    LoginManager.logOut();
    const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email']);
    // The login's result says only whether it was cancelled; the token has to be read from the kit
    // afterwards.
    const session = isCancelled ? null : await AccessToken.getCurrentAccessToken();
    if (!session) throw new Error('cancelled');
    const token = session.accessToken.toString();
    // The token is spread in last, so no field of the answer can replace it.
    return { ...(await getFacebookInfoFromToken(token)), token };
  },

  async apple() {
    const { EMAIL, FULL_NAME } = AppleAuthenticationScope;
    const credential = await signInAsync({ requestedScopes: [EMAIL, FULL_NAME] });
    const state = await getCredentialStateAsync(credential.user);
    // Both are needed: a credential that Apple still honours, and a token to hand on.
    if (state !== AppleAuthenticationCredentialState.AUTHORIZED || !credential.identityToken) {
      throw new Error('not authorised');
    }
    // Apple gives email and name only at the first sign-in to an app. Later they are empty, and
    // `id` is what still tells who it is.
    return {
      token: credential.identityToken,
      id: credential.user,
      email: credential.email,
      first_name: credential.fullName?.givenName,
      last_name: credential.fullName?.familyName,
      credential: JSON.stringify(credential),
    };
  },
};

/**
 * Wraps the kit's callback in a promise. An account settles it, and without one it rejects with
 * the error's code as its message, so a code of 7 reads "7".
 */
const getFacebookInfoFromToken = (accessToken: string) =>
  new Promise<Omit<SocialAccount, 'token'>>((found, failed) => {
    const fields = { string: 'id,name,first_name,last_name,email' };
    const request = new GraphRequest(
      '/me',
      { accessToken, parameters: { fields } },
      (error, account) =>
        account
          ? found(account as unknown as SocialAccount)
          : failed(new Error(String(error?.code))),
    );
    new GraphRequestManager().addRequest(request).start();
  });
