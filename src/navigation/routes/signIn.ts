import type { RouteTable } from './RouteTable';

/** Sign-in inside a tab. */
export const signInRoutes = {
  Login: 'hidden',
  ForgotPassword: 'plain',
  ForgotPasswordCode: 'plain',
  Register: 'hidden',
  ResetPassword: 'plain',
  VerifyCode: 'hidden',
  ChooseAreaAfterMap: 'plain',
  ChooseCountry: 'over',
  ChooseArea: 'plain',
  ChooseMapLocation: 'hidden',
} satisfies RouteTable;

/** Sign-in over the tabs. */
export const inAppSignInRoutes = {
  Login: { screen: 'InAppLogin', header: 'hidden' },
  ForgotPassword: { screen: 'InAppForgotPassword', header: 'plain' },
  ForgotPasswordCode: { screen: 'InAppForgotPasswordCode', header: 'plain' },
  Register: { screen: 'InAppRegister', header: 'hidden' },
  ResetPassword: { screen: 'InAppResetPassword', header: 'plain' },
  VerifyCode: { screen: 'InAppVerifyCode', header: 'hidden' },
  ChooseCountry: 'over',
  ChooseArea: 'plain',
  ChooseMapLocation: 'hidden',
} satisfies RouteTable;
