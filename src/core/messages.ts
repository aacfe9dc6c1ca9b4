import Toast from 'react-native-toast-message';

import { errorText, type Failed } from './request';

/** One line at the bottom of the screen, over whatever it shows. */
export const showError = (text: string) => Toast.show({ type: 'error', text1: text });
export const showSuccess = (text: string) => Toast.show({ type: 'success', text1: text });

/** Tells the customer why a request failed before its caller hears of it. */
export const tellFailure =
  (failed?: Failed): Failed =>
  (failure) => {
    showError(errorText(failure));
    failed?.(failure);
  };
