import type { Navigation } from '../core/routing/routes';

/** Takes all pages of a sign-in away that was opened from inside the app. */
export function leaveSignIn(navigation: Navigation) {
  const { routes } = navigation.getState();
  const signIn = routes.findLastIndex(({ name }) => name === 'Login');
  if (signIn > 0) navigation.pop(routes.length - signIn);
  else navigation.getParent()?.goBack();
}
