import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

const subscribe = (tell: () => void) => {
  const subscription = AppState.addEventListener('change', tell);
  return () => subscription.remove();
};

/** Whether the customer has the app before him, if only behind a question of the system. */
export const useIsAppInFront = () =>
  useSyncExternalStore(subscribe, () => AppState.currentState !== 'background');
