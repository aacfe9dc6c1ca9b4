import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import { refreshCustomer } from '../auth/session';
import { ApiClient } from '../core/requests/ApiClient';
import { useIsInFront } from '../core/routing/useIsInFront';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { WebPage } from '../platform/WebPage';

interface ServerPageProps {
  path: string;
  title: string;
  onMessage?: (text: string) => void;
}

/** A page of our own server on which the customer pays for something that the account then has. */
export function ServerPage({ path, title, onMessage }: ServerPageProps) {
  const isSignedIn = !!useCustomer();
  const isInFront = useIsInFront();
  // The payment that is begun there ends there.
  const [server] = useState(ApiClient.getURL);
  useTitle(title);

  useEffect(() => {
    // However the page is left, and whatever it said: the server knows what was paid.
    if (isSignedIn && isInFront) return () => void refreshCustomer();
  }, [isSignedIn, isInFront]);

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
