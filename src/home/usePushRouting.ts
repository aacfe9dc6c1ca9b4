import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { readRecord, removeStored } from '../core/deviceStorage';
import { PushMessage, tappedMessage } from '../core/PushMessage';
import { number } from '../core/requests/readers';
import { StorageKeys } from '../core/StorageKeys';
import { isWebAddress } from '../core/webPages';
import { usePageLinks } from './pageLinks';

/** Opens what a push message is about: the one that the customer came with, and each tapped later. */
export function usePushRouting(setLoginModal: (isVisible: boolean) => void) {
  const { navigate } = useNavigation();
  const openPage = usePageLinks('push', setLoginModal);

  const follow = useEffectEvent(() => {
    const message = readRecord(StorageKeys.PushNotificationData, PushMessage);
    removeStored(StorageKeys.PushNotificationData);
    const { link, page, params } = message?.data ?? {};
    if (link && isWebAddress(link)) navigate('PushNotifactionWebView', { link });
    else openPage(page, idIn(params));
  });
  const tapped = tappedMessage.useValue();
  useEffect(() => {
    // A stack that opens with the section's tabs opens no further page in the same moment.
    const timer = setTimeout(() => follow());
    return () => clearTimeout(timer);
  }, [tapped]);
}

function idIn(params = '') {
  try {
    return number(JSON.parse(params).id);
  } catch {
    return undefined;
  }
}
