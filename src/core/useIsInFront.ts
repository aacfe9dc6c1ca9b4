import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (tell: () => void) => {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
};

/** Whether the customer has the screen before them, if only behind a question of the system. */
export function useIsInFront() {
  const isFocused = useIsFocused();
  const isAppOpen = useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
  return isFocused && isAppOpen;
}
