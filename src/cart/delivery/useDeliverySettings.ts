import { useEffect } from 'react';

import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { closeSheet, type SheetId } from '../../core/routing/sheets';
import { showWarning } from '../../core/showWarning';
import { GET_TIMES, type SettingsFields } from './deliveryRequests';

/**
 * When and how a cart can be delivered, for a sheet that asks what the customer prefers. Without a saved
 * address there is nothing to choose: the sheet says so and closes.
 */
export function useDeliverySettings(sheetId: SheetId, fields: SettingsFields, isNeeded = true) {
  const answer = useAnswer(isNeeded ? GET_TIMES : undefined, fields);
  const lacksAddress = answer.failure?.status === 204;

  useEffect(() => {
    if (!lacksAddress) return;
    showWarning(strings('choose_address'));
    closeSheet(sheetId);
  }, [lacksAddress, sheetId]);

  return lacksAddress ? { ...answer, failure: undefined, loading: true } : answer;
}
