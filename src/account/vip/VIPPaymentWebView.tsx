import { useCustomer } from '../../auth/customer';
import { strings } from '../../core/localisation/Localization';
import { path } from '../../core/requests/path';
import type { ScreenProps } from '../../core/routing/routes';
import { ServerPage } from '../ServerPage';

/** The server's page that sells a membership. It explains itself how the payment went. */
export function VIPPaymentWebView({ route }: ScreenProps<'VIPPaymentWebView'>) {
  const { packageId } = route.params;
  const userId = useCustomer()?.id;
  return (
    <ServerPage
      path={path`user/vip/purchase?user_id=${userId ?? ''}&package_id=${packageId}`}
      title={strings('Payment')}
    />
  );
}
