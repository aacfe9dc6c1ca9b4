import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { ServerPage } from '../ServerPage';

/** The server's page that takes the payment for a recharge. */
export const ChargeBalance = ({ navigation, route }: ScreenProps<'ChargeBalance'>) => (
  <ServerPage
    path={`user/balance/payment?amount=${encodeURIComponent(route.params.amount)}`}
    title={strings('Wallet Charging')}
    onMessage={(text) => {
      if (text === 'success') navigation.popToTop();
    }}
  />
);
