import { Alert } from 'react-native';

/** A message that has to be answered. It lies above dialogs, where other messages can't be seen. */
export const showAlert = (title: string, text?: string, button?: string) =>
  Alert.alert(title, text, button ? [{ text: button, style: 'cancel' }] : undefined, {
    cancelable: false,
  });
