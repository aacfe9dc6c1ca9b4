import { useEffect, useState } from 'react';
import { Platform } from 'react-native';

import { SuccessModal } from '../components/modals/SuccessModal';
import { AppConstants } from '../core/AppConstants';
import { readText, removeStored } from '../core/deviceStorage';
import { strings } from '../core/localisation/Localization';
import { openSheet } from '../core/sheets';
import { StorageKeys } from '../core/StorageKeys';
import { openLink } from '../platform/openLink';

/** Asks once how an order was, and whoever was entirely happy to tell others in the store. */
export function StoreRating() {
  const [isVisible, setIsVisible] = useState(false);

  useEffect(() => {
    const orderId = Number.parseInt(readText(StorageKeys.RateOrderId) ?? '', 10);
    removeStored(StorageKeys.RateOrderId);
    if (!orderId) return;
    openSheet('rate-order-sheet', { orderId }).then((stars) => setIsVisible(stars === 5));
  }, []);

  const openStore = () => {
    setIsVisible(false);
    openLink(
      Platform.select({
        android: AppConstants.GOOGLE_PLAY_LINK,
        default: AppConstants.APP_STORE_LINK,
      }),
    );
  };
  return (
    <SuccessModal
      isVisible={isVisible}
      renderBtn="List"
      title={strings('Rate our App in the store')}
      leftTitle={strings('Rate Now')}
      leftAction={openStore}
      onClose={() => setIsVisible(false)}
    />
  );
}
