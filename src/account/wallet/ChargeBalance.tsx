/*
 * Opens the payment page for the amount in the route and leaves once that page reports success.
 */
import { strings } from '../../core/localisation/Localization';
import { path } from '../../core/requests/path';
import type { ScreenProps } from '../../core/routing/routes';
import { ServerPage } from '../ServerPage';

/** The server's page that takes the payment for a recharge. */
export const ChargeBalance = ({ navigation, route }: ScreenProps<'ChargeBalance'>) => (
  <ServerPage
    path={path`user/balance/payment?amount=${route.params.amount}`}
    title={strings('Wallet Charging')}
    onMessage={(text) => {
      // Goes back to the first page of the stack; other messages change nothing here.
      if (text === 'success') navigation.popToTop();
    }}
  />
);
