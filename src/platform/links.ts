import { addEventListener, clearInitialURL, getLinkingURL } from 'expo-linking';

/** The link that opened the app last, until it is cleared: it outlives a restart of the app. */
export const waitingLink = {
  get: getLinkingURL,
  clear: clearInitialURL,
  onArrival(listener: () => void) {
    const subscription = addEventListener('url', listener);
    return () => subscription.remove();
  },
};
