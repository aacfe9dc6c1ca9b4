import { restartApp } from '../platform/restartApp';
import { persistor } from './store/appStore';

/** Every restart of the app goes through here: what the store holds must reach the device first. */
export async function restart() {
  try {
    await persistor.flush();
  } catch (error) {
    console.warn('restart:', error);
  }
  restartApp();
}
