import { useFonts } from 'expo-font';

import { fontFiles } from './fontFiles';

/** Tells when texts can be drawn. Without its fonts the app still works, in the system's. */
export function useFontsReady() {
  const [loaded, error] = useFonts(fontFiles);
  return loaded || error !== null;
}
