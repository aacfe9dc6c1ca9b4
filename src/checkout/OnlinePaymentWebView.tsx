import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLeaveQuestion } from '../components/modals/useLeaveQuestion';
import { PngImages } from '../components/PngImages';
import { ApiClient } from '../core/ApiClient';
import { leadOn } from '../core/leadOn';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { WebPage } from '../platform/WebPage';
import { isPaymentReturn, paymentAddress } from './paymentPage';

/** The server's page that takes the payment of an order, or of an ad. */
export function OnlinePaymentWebView({ navigation, route }: ScreenProps<'OnlinePaymentWebView'>) {
  const { orderId } = route.params;
  // It alone knows the order.
  const [server] = useState(ApiClient.getURL);
  const title = strings('Payment');
  useTitle(title);

  // Whoever leaves it by mistake finds no other way to pay.
  const leaveQuestion = useLeaveQuestion(!!orderId, {
    question: 'Leave the payment? Your order can only be paid on this page.',
    stay: 'Back to payment',
    picture: PngImages.Cash,
  });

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
      {leaveQuestion}
    </SafeAreaView>
  );
}
