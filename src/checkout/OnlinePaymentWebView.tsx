import { usePreventRemove, type NavigationAction } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

import { ChoiceDialog } from '../components/modals/ChoiceDialog';
import { Question } from '../components/modals/Question';
import { PngImages } from '../components/PngImages';
import { ApiClient } from '../core/ApiClient';
import { isWayBack } from '../core/isWayBack';
import { keptPages } from '../core/keptPages';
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
  const question = strings('Leave the payment? Your order can only be paid on this page.');
  useTitle(title);

  useEffect(() => {
    if (!goToHome) return;
    return navigation.addListener('beforeRemove', ({ data: { action } }) => {
      if (isWayBack(action)) navigation.replace('TabNavigation');
    });
  }, [navigation, goToHome]);

  const { key } = route;
  useEffect(() => {
    if (!orderId) return;
    keptPages.add(key);
    return () => void keptPages.delete(key);
  }, [orderId, key]);

  // Whoever leaves it by mistake finds no other way to pay.
  const [wayOut, setWayOut] = useState<NavigationAction>();
  usePreventRemove(!!orderId, ({ data: { action } }) => {
    // What follows the payment takes its place.
    if (action.type === 'RESET') navigation.dispatch(action);
    else setWayOut(action);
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
      <ChoiceDialog
        isVisible={!!wayOut}
        label={question}
        picture={PngImages.Cash}
        choices={[
          {
            title: strings('Leave'),
            onPress: () => wayOut && navigation.dispatch(wayOut),
          },
          { title: strings('Back to payment'), onPress: () => setWayOut(undefined) },
        ]}
      >
        <Question>{question}</Question>
      </ChoiceDialog>
    </SafeAreaView>
  );
}
