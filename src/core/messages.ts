import Toast from 'react-native-toast-message';

import { showAlert } from '../platform/showAlert';
import { strings } from './localisation/Localization';
import { errorText, type Failed } from './request';

/** One line at the bottom of the screen, over whatever it shows. */
export const showError = (text: string) => Toast.show({ type: 'error', text1: text });
export const showSuccess = (text: string) => Toast.show({ type: 'success', text1: text });

/** Takes away what is no longer true. */
export const hideMessage = () => Toast.hide();

/** What a form lacks, which the customer has to close before going on. */
export const alertError = (text: string) => showAlert(strings('Error'), text, strings('Cancel'));

/** Tells the customer why a request failed before its caller hears of it. */
export const tellFailure =
  (failed?: Failed): Failed =>
  (failure) => {
    showError(errorText(failure));
    failed?.(failure);
  };
