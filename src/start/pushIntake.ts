import { readText, writeRecord, writeText } from '../core/deviceStorage';
import { tappedMessage, type PushMessage } from '../core/PushMessage';
import { ApiClient } from '../core/requests/ApiClient';
import { StorageKeys } from '../core/StorageKeys';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { pushMessages } from '../platform/pushMessages';
import { reportClick } from './startRequests';

/** Settles when start-up may begin, whatever the push service answers. */
export async function preparePush() {
  await Promise.all([askPermission().catch(tell), keepOpeningMessage().catch(tell)]);
}

const tell = (error: unknown) => console.warn('push:', error);

async function askPermission() {
  const granted = await pushMessages.askPermission();
  dispatch({ type: SessionActionTypes.UPDATE_PN_STATUS, status: granted });
  // Nothing waits for the token, which may take its time.
  if (granted) keepToken().catch(tell);
}

async function keepToken() {
  const token = await pushMessages.deviceToken();
  if (token) writeText(StorageKeys.FirebaseToken, token);
}

async function keepOpeningMessage() {
  const message = await pushMessages.openingMessage();
  if (!message) return;
  const { messageId = '' } = message;
  // Android hands it over again whenever the app restarts itself.
  if (messageId && messageId === readText(StorageKeys.OpenedPushNotification)) return;
  writeText(StorageKeys.OpenedPushNotification, messageId);
  keepMessage(message);
}

export const listenForOpenedMessages = () => pushMessages.onOpened(keepMessage);

/** The home acts on the message that the customer tapped last. */
function keepMessage(message: PushMessage) {
  dispatch({ type: SessionActionTypes.PUSH_NOTIFICATION_DATA, data: message });
  writeRecord(StorageKeys.PushNotificationData, message);
  tappedMessage.set(message);
  if (!ApiClient.getAuthorization()) {
    // Start-up reports the click itself once it knows the session.
    writeText(StorageKeys.UpdatePushNotificationCount, '1');
  } else if (message.data?.notification_id) {
    reportClick(message.data.notification_id);
  }
}
