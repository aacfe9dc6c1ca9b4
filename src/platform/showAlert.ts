import { Alert } from 'react-native';

/** A message that has to be answered. It lies above dialogs, where other messages can't be seen. */
export const showAlert = (text: string) => Alert.alert(text);
