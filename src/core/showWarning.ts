import { AccessibilityInfo } from 'react-native';
import { hideMessage, showMessage } from 'react-native-flash-message';

import { failureShows } from './failures';

/**
 * What an order lacks, at the top of the screen, where a sheet leaves room. Apart from the other messages,
 * because the first screen does without it.
 */
export function showWarning(message: string) {
  showMessage({ type: 'danger', message });
  AccessibilityInfo.announceForAccessibility(message);
  failureShows(hideMessage);
}
