import { AccessibilityInfo } from 'react-native';
import Toast from 'react-native-toast-message';

import { showAlert } from '../platform/showAlert';
import { failureIsGone, failureShows } from './failures';
import { strings, type TextKey } from './localisation/Localization';
import { errorText, isInDoubt, type Failed } from './requests/request';

const hide = () => Toast.hide();

function show(type: 'error' | 'success', text: string) {
  Toast.show({ type, text1: text });
  AccessibilityInfo.announceForAccessibility(text);
}

/** One line at the bottom of the screen, over whatever it shows, until the customer's next step. */
export function showError(text: string) {
  show('error', text);
  failureShows(hide);
}

/** The same for what went well, which stays for its time. */
export function showSuccess(text: string) {
  show('success', text);
  failureIsGone(hide);
}

/** What a form lacks, which the customer has to close before going on. */
export const alertError = (text: string) => showAlert(strings('Error'), text, strings('Cancel'));

/**
 * Tells the customer why a request failed before its caller hears of it. Where a second try would double
 * something that may have arrived, the caller has a text for that.
 */
export const tellFailure =
  (failed?: Failed, inDoubt?: TextKey): Failed =>
  (failure) => {
    showError(inDoubt && isInDoubt(failure) ? strings(inDoubt) : errorText(failure));
    failed?.(failure);
  };
