/*
 * Reads a stored order id on mount and starts the rating question for it.
 */
import { useEffect, useEffectEvent } from 'react';

import { readText, removeStored } from '../core/deviceStorage';
import { StorageKeys } from '../core/StorageKeys';
import { useOrderRating } from '../orders/useOrderRating';

/** Asks once how an order was. */
export function StoreRating() {
  const { rate, storeQuestion } = useOrderRating();

  const askOnce = useEffectEvent(() => {
    const orderId = Number.parseInt(readText(StorageKeys.RateOrderId) ?? '', 10);
    // Removed before asking, so a later mount does not ask again. Missing text parses to NaN,
    // which asks nothing, like 0.
    removeStored(StorageKeys.RateOrderId);
    if (orderId) rate(orderId);
  });
  useEffect(() => askOnce(), []);

  return storeQuestion;
}
