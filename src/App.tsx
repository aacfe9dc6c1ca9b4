/*
 * Puts the app together: the handler for unauthorized requests first, then the providers around
 * the navigation. The navigation mounts only once both the saved store and the fonts are ready.
 */
import { StatusBar } from 'expo-status-bar';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PersistGate } from 'redux-persist/integration/react';

import { signOut } from './auth/session';
import { ToastHost } from './components/ToastHost';
import { ApiClient } from './core/requests/ApiClient';
import { persistor } from './core/store/appStore';
import { ApplicationContainer } from './navigation/ApplicationContainer';
import { later } from './navigation/later';
import { useFontsReady } from './platform/fonts';
import { RootView } from './platform/RootView';
import { NotificationInitialize } from './start/NotificationInitialize';

// Registered while the module loads, so it is in place before `App` renders and its screens can
// send requests.
ApiClient.onUnauthorized(signOut);

/**
 * Made once out here: a component created during a render would be a new type each time and lose
 * its state.
 */
const UpdatePrompt = later('UpdatePrompt');

/** Only the white page shows until the store is restored and texts can be drawn. */
export function App() {
  const fontsReady = useFontsReady();

  return (
    <RootView>
      <PersistGate persistor={persistor}>
        {fontsReady && (
          <SafeAreaProvider>
            <StatusBar style="dark" />
            <NotificationInitialize>
              <ApplicationContainer />
            </NotificationInitialize>
            <UpdatePrompt />
            <ToastHost />
          </SafeAreaProvider>
        )}
      </PersistGate>
    </RootView>
  );
}
