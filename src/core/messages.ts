import Toast from 'react-native-toast-message';

/** One line at the bottom of the screen, over whatever it shows. */
export const showError = (text: string) => Toast.show({ type: 'error', text1: text });
export const showSuccess = (text: string) => Toast.show({ type: 'success', text1: text });
