import { ApiClient } from '../core/ApiClient';
import { writeRecord, writeText } from '../core/deviceStorage';
import { tappedMessage, type PushMessage } from '../core/PushMessage';
import { StorageKeys } from '../core/StorageKeys';
import { store } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { pushMessages } from '../platform/pushMessages';
import { reportClick } from './startRequests';

/** Settles when start-up may begin, whatever the push service answers. */
export async function preparePush() {
  const ends = await Promise.allSettled([askForToken(), keepOpeningMessage()]);
  for (const end of ends) if (end.status === 'rejected') console.warn('push:', end.reason);
}

async function askForToken() {
  const granted = await pushMessages.askPermission();
  store.dispatch({ type: SessionActionTypes.UPDATE_PN_STATUS, status: granted });
  if (!granted) return;
  const token = await pushMessages.deviceToken();
  if (token) writeText(StorageKeys.FirebaseToken, token);
}

async function keepOpeningMessage() {
  const message = await pushMessages.openingMessage();
  if (message) keepMessage(message);
}

export const listenForOpenedMessages = () => pushMessages.onOpened(keepMessage);

/** The home acts on the message that the customer tapped last. */
function keepMessage(message: PushMessage) {
  store.dispatch({ type: SessionActionTypes.PUSH_NOTIFICATION_DATA, data: message });
  writeRecord(StorageKeys.PushNotificationData, message);
  tappedMessage.set(message);
  if (!ApiClient.getAuthorization()) {
    // Start-up reports the click itself once it knows the session.
    writeText(StorageKeys.UpdatePushNotificationCount, '1');
  } else if (message.data?.notification_id) {
    reportClick(message.data.notification_id);
  }
}
