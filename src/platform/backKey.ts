import { BackHandler } from 'react-native';

/** Makes Android's back key do nothing until the returned function is called. */
export function holdBackKey() {
  const hold = BackHandler.addEventListener('hardwareBackPress', () => true);
  return () => hold.remove();
}

/** The navigation container follows the phone's key by itself. */
export const useBackKey = (_navigation: unknown) => {};
