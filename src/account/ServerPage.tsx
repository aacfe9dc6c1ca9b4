import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { GuestPage } from '../auth/GuestPage';
import { refreshCustomer } from '../auth/session';
import { useIsSignedIn } from '../auth/useIsSignedIn';
import { ApiClient } from '../core/ApiClient';
import { defultStyles } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { WebPage } from '../platform/WebPage';

interface ServerPageProps {
  path: string;
  title: string;
  onMessage?: (text: string) => void;
}

/** A page of our own server on which the customer pays for something that the account then has. */
export function ServerPage({ path, title, onMessage }: ServerPageProps) {
  const navigation = useNavigation();
  const isSignedIn = useIsSignedIn();
  const server = ApiClient.getURL();
  useTitle(title);

  useEffect(() => {
    // However the page is left, and whatever it said: the server knows what was paid.
    if (isSignedIn) return navigation.addListener('beforeRemove', () => void refreshCustomer());
  }, [navigation, isSignedIn]);

  if (!isSignedIn) return <GuestPage />;
  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      {server && (
        <WebPage
          address={server + path}
          authorization={ApiClient.getAuthorization()}
          title={title}
          onMessage={onMessage}
        />
      )}
    </SafeAreaView>
  );
}
