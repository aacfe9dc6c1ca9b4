import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { readRecord, removeStored } from '../core/deviceStorage';
import type { PushMessage } from '../core/PushMessage';
import { StorageKeys } from '../core/StorageKeys';
import { usePageLinks } from './pageLinks';

/** Opens what the push message was about that the customer came with, once. */
export function usePushRouting(setLoginModal: (isVisible: boolean) => void) {
  const { navigate } = useNavigation();
  const openPage = usePageLinks('push', setLoginModal);

  const follow = useEffectEvent(() => {
    const message = readRecord<PushMessage>(StorageKeys.PushNotificationData);
    removeStored(StorageKeys.PushNotificationData);
    const { link, page, params } = message?.data ?? {};
    if (link) navigate('PushNotifactionWebView', { link });
    else openPage(page, idIn(params, page));
  });
  useEffect(() => follow(), []);
}

/** These pages compare the id with those of records. */
const withNumbers = ['categories', 'product'];

function idIn(params = '', page = '') {
  try {
    const { id } = JSON.parse(params);
    return withNumbers.includes(page) ? Number.parseInt(id, 10) : id;
  } catch {
    return undefined;
  }
}
