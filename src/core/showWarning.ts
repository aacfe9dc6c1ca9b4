import { showMessage } from 'react-native-flash-message';

/**
 * What a sheet lacks or refuses, at the top of the screen, where the sheet leaves room. Apart from the
 * other messages, because the first screen does without it.
 */
export const showWarning = (message: string) => showMessage({ type: 'danger', message });
