/*
 * Builds a small stack with a start page whose two buttons lead to the invitations and the chat.
 * The session is restored when the stack is mounted.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { ChatWebView } from '../../../src/account/support/ChatWebView';
import { ShareAppScreen } from '../../../src/account/referrals/ShareAppScreen';
import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import type { Navigation } from '../../../src/core/routes';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { Page } from './Page';

/**
 * Both objects need the same keys. Home can be used before its declaration only because function
 * declarations are hoisted.
 */
const Pages = stackNavigator(
  { Home: 'hidden', ShareAppScreen: 'plain', ChatWebView: 'plain' },
  { screens: { Home, ShareAppScreen, ChatWebView } },
);

/** Invitations and the live chat. */
export function Friends() {
  // React takes what an effect returns for its cleanup, so void drops the result.
  useEffect(() => void restoreSession(), []);
  return <Pages />;
}

function Home() {
  const navigation = useNavigation<Navigation>();
  return (
    <Page>
      <CustomButton title="Invitations" onPress={() => navigation.navigate('ShareAppScreen')} />
      <CustomButton title="Live chat" onPress={() => navigation.navigate('ChatWebView')} />
    </Page>
  );
}
