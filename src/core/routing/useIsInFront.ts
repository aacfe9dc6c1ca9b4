import { useIsFocused } from '@react-navigation/native';
import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (tell: () => void) => {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
};

/**
 * Whether the customer has the screen before them. On Android, a question of the system or the camera
 * takes it away for as long as it shows.
 */
export function useIsInFront() {
  const isFocused = useIsFocused();
  const isAppOpen = useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
  return isFocused && isAppOpen;
}
