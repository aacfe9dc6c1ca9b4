/*
 * Opens the rating sheet for an order and, when it returns exactly 5, shows a question that leads
 * to the app's store page. The caller has to render storeQuestion, or a top rating shows nothing.
 */
import { useState } from 'react';
import { Platform } from 'react-native';

import { SuccessModal } from '../components/modals/SuccessModal';
import { AppConstants } from '../core/AppConstants';
import { strings } from '../core/localisation/Localization';
import { openSheet } from '../core/routing/sheets';
import { openLink } from '../platform/openLink';

/** Asks how an order was, and whoever was entirely happy to tell others in the store. */
export function useOrderRating() {
  const [isHappy, setIsHappy] = useState(false);

  // Any other result, such as 4, leaves the question closed.
  const rate = async (orderId: number) =>
    setIsHappy((await openSheet('rate-order-sheet', { orderId })) === 5);

  const openStore = () => {
    // Closes the question before the app gives way to the store.
    setIsHappy(false);
    openLink(
      Platform.select({
        android: AppConstants.GOOGLE_PLAY_LINK,
        default: AppConstants.APP_STORE_LINK,
      }),
    );
  };
  const storeQuestion = (
    <SuccessModal
      isVisible={isHappy}
      renderBtn="List"
      title={strings('Rate our App in the store')}
      leftTitle={strings('Rate Now')}
      leftAction={openStore}
      onClose={() => setIsHappy(false)}
    />
  );
  return { rate, storeQuestion };
}
