import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  hasPermission,
  onMessage,
  onNotificationOpenedApp,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { PermissionsAndroid, Platform } from 'react-native';

import type { PushMessage } from '../core/PushMessage';

const messaging = getMessaging();

// What arrives by itself is only noted, never with its content: it may be private.
onMessage(messaging, () => console.warn('push: a message arrived while the app is open'));
setBackgroundMessageHandler(messaging, async () =>
  console.warn('push: a message arrived in the background'),
);

async function isGranted() {
  if (Platform.OS === 'android' && Platform.Version >= 33) {
    const answer = await PermissionsAndroid.request('android.permission.POST_NOTIFICATIONS');
    if (answer !== 'granted') return false;
  }
  const answer = await requestPermission(messaging, { providesAppNotificationSettings: true });
  if (answer !== AuthorizationStatus.AUTHORIZED) return false;
  return (await hasPermission(messaging)) !== AuthorizationStatus.DENIED;
}

export const pushMessages = {
  askPermission: isGranted,
  deviceToken: (): Promise<string> => getToken(messaging),
  /** The message whose tap started the closed app. */
  openingMessage: (): Promise<PushMessage | null> => getInitialNotification(messaging),
  /** Messages whose tap brings the app back from the background. */
  onOpened: (listener: (message: PushMessage) => void) =>
    onNotificationOpenedApp(messaging, listener),
};
