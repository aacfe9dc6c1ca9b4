import { SafeAreaView } from 'react-native-safe-area-context';

import type { ScreenProps } from '../core/routes';
import { defultStyles } from '../core/theme/Theme';
import { WebPage } from '../platform/WebPage';

/** The web page that a push message links to. */
export function PushNotifactionWebView({ route }: ScreenProps<'PushNotifactionWebView'>) {
  const { link } = route.params;
  // The address comes from outside: nothing but a web page may open here.
  const isWebPage = /^https?:\/\//i.test(link);

  return (
    <SafeAreaView style={defultStyles.container}>
      {isWebPage && <WebPage address={link} />}
    </SafeAreaView>
  );
}
