import { Linking } from 'react-native';

/** Opens an address outside the app, if the system has something that opens it. */
export async function openLink(address: string) {
  try {
    if (await Linking.canOpenURL(address)) await Linking.openURL(address);
  } catch (error) {
    console.warn('open link:', error);
  }
}
