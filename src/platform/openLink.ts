import { Linking } from 'react-native';

/** Opens an address outside the app, if the system has something that opens it. */
export async function openLink(address: string) {
  try {
    // Asked beforehand, phones say no to every kind of link that the app hasn't listed.
    await Linking.openURL(address);
  } catch (error) {
    console.warn('open link:', error);
  }
}
