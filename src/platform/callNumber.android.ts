import { startActivityAsync } from 'expo-intent-launcher';
import { PermissionsAndroid } from 'react-native';

import { phoneLink } from './phoneLink';

/** Starts a call at once or, if the app may not, opens the dialler with the number. */
export async function callNumber(number: number | string) {
  try {
    const answer = await PermissionsAndroid.request('android.permission.CALL_PHONE');
    const action = answer === PermissionsAndroid.RESULTS.GRANTED ? 'CALL' : 'DIAL';
    await startActivityAsync(`android.intent.action.${action}`, { data: phoneLink(number) });
  } catch (error) {
    // A tablet may have neither.
    console.warn('call:', error);
  }
}
