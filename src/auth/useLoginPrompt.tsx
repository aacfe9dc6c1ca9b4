import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { bringToFront } from '../core/routing/bringToFront';
import type { Navigation } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { useCustomer } from './customer';
import { LoginPrompt } from './LoginPrompt';

/** The sign-in inside the tab, or the one over the tabs. */
export type SignInRoute = 'LoginStackNavigation' | 'InAppLoginStack';

interface LoginPromptOptions {
  signInRoute?: SignInRoute;
  canBeClosed?: boolean;
  /** Called before the sign-in opens, to close what would lie over it. */
  onSignIn?: () => void;
}

/**
 * The prompt of a page or card that guests can use in part, to be drawn by it, and what shows and
 * hides it. The sign-in that it opens comes back to the page.
 */
export function useLoginPrompt({
  signInRoute = 'LoginStackNavigation',
  canBeClosed = true,
  onSignIn,
}: LoginPromptOptions = {}) {
  const navigation = useNavigation<Navigation>();
  const isSignedIn = !!useCustomer();
  const [isVisible, setLoginModal] = useState(false);

  /** For customers the action, for guests the prompt. */
  const whenSignedIn = (action: () => void) => (isSignedIn ? action : () => setLoginModal(true));

  const signIn = () => {
    setLoginModal(false);
    onSignIn?.();
    dispatch({ type: SessionActionTypes.UPDATE_AUTH_NAVIGATION, status: true });
    // Another tab may cover the page by now.
    bringToFront(navigation);
    navigation.push(signInRoute);
  };

  const loginPrompt = isVisible && (
    <LoginPrompt
      isVisible
      onClose={canBeClosed ? () => setLoginModal(false) : undefined}
      onLogin={signIn}
    />
  );
  return { loginPrompt, setLoginModal, whenSignedIn, signIn };
}
