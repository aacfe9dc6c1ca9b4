/*
 * Mounts one chosen sample inside the root view, navigation container and hosts that it imports
 * from the app. The query string picks the sample, and loading the module also configures the API
 * client and registers the component.
 */
import { NavigationContainer } from '@react-navigation/native';
import 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastHost } from '../../src/components/ToastHost';
import { i18n, isRTL } from '../../src/core/localisation/Localization';
import { ApiClient } from '../../src/core/requests/ApiClient';
import { GlobalHosts } from '../../src/navigation/GlobalHosts';
import { useFontsReady } from '../../src/platform/fonts';
import { registerApp } from '../../src/platform/registerApp';
import { RootView } from '../../src/platform/RootView';
import { samples } from './samples';

/** Shows the sample that the address names, such as "?PagedList", as the app would show it. */
function Stage() {
  const fontsReady = useFontsReady();
  // For "?PagedList", slice(1) drops the question mark and leaves PagedList, which must match a
  // key of samples exactly, capitals included.
  const Sample = samples[window.location.search.slice(1) as keyof typeof samples];

  return (
    <RootView>
      {fontsReady && (
        <SafeAreaProvider>
          <NavigationContainer direction={isRTL ? 'rtl' : 'ltr'}>
            <Sample />
          </NavigationContainer>
          <GlobalHosts />
          <ToastHost />
        </SafeAreaProvider>
      )}
    </RootView>
  );
}

// Both settings precede registerApp, so they are in place before the first render can send a
// request.
ApiClient.changeURL(0);
ApiClient.setAppLanguage(i18n.language);
registerApp('Stage', Stage);
