import { useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useLeaveQuestion } from '../components/modals/useLeaveQuestion';
import { PngImages } from '../components/PngImages';
import { strings } from '../core/localisation/Localization';
import { ApiClient } from '../core/requests/ApiClient';
import { originKey } from '../core/requests/server';
import { leadOn } from '../core/routing/leadOn';
import { pages } from '../core/routing/pages';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { showAlert } from '../platform/showAlert';
import { WebPage } from '../platform/WebPage';
import { isPaymentReturn, paymentAddress } from './paymentPage';

/** The server's page that takes the payment of an order, or of an ad. */
export function OnlinePaymentWebView({ navigation, route }: ScreenProps<'OnlinePaymentWebView'>) {
  const { orderId } = route.params;
  // It alone knows the order.
  const [{ server, origin }] = useState(() => ({
    server: ApiClient.getURL(),
    origin: originKey(),
  }));
  const [isPaid, setIsPaid] = useState(false);
  const title = strings('Payment');
  useTitle(title);

  // Whoever leaves it by mistake finds no other way to pay.
  const leaveQuestion = useLeaveQuestion(!isPaid, {
    question: orderId
      ? 'Leave the payment? Your order can only be paid on this page.'
      : 'Leave the payment? An ad that isn’t paid yet can only be paid on this page.',
    stay: 'Back to payment',
    picture: PngImages.Cash,
  });

  const follow = (status: string) => {
    // A failed payment is explained by the page itself.
    if (status !== 'success') return;
    if (origin === originKey()) return leadOn(navigation, ...pages().orderDone({ orderId }));
    // The pages of another country know nothing of the order.
    setIsPaid(true);
    showAlert(strings('Your order has been submitted successfully'));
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
