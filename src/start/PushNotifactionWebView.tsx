/*
 * Shows the link from the route's parameters as a web page, if `isWebAddress` accepts it.
 */
import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '../core/routing/routes';
import { defultStyles } from '../core/theme/Theme';
import { isWebAddress } from '../core/webPages';
import { WebPage } from '../platform/WebPage';

/** The web page that a push message links to. */
export function PushNotifactionWebView({ route }: ScreenProps<'PushNotifactionWebView'>) {
  // The route has to be opened with parameters, as destructuring undefined would throw.
  const { link } = route.params;

  // For any other link the container stays empty, and `WebPage` isn't mounted at all.
  return (
    <SafeAreaView style={defultStyles.container}>
      {isWebAddress(link) && <WebPage address={link} />}
    </SafeAreaView>
  );
}
