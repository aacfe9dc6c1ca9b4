import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ApiClient } from '../core/ApiClient';
import { isWayBack } from '../core/isWayBack';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { WebPage } from '../platform/WebPage';
import { leadOn } from './leadOn';
import { isPaymentReturn, paymentAddress } from './paymentPage';

/** The server's page that takes the payment of an order, or of an ad. */
export function OnlinePaymentWebView({ navigation, route }: ScreenProps<'OnlinePaymentWebView'>) {
  const { orderId, goToHome } = route.params;
  // It alone knows the order.
  const [server] = useState(ApiClient.getURL);
  const title = strings('Payment');
  useTitle(title);

  useEffect(() => {
    if (!goToHome) return;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (isWayBack(action)) navigation.replace('TabNavigation');
    });
  }, [navigation, goToHome]);

  const follow = (status: string) => {
    // A failed payment is explained by the page itself.
    if (status === 'success') leadOn(navigation, ...pages().orderDone({ orderId }));
  };

  return (
    <SafeAreaView edges={['bottom']} style={defultStyles.container}>
      {server && (
        <WebPage
          address={paymentAddress(server, route.params)}
          title={title}
          hasStatus={(address) => isPaymentReturn(server, orderId, address)}
          onStatus={follow}
        />
      )}
    </SafeAreaView>
  );
}
