import { Share } from 'react-native';

/** Opens the system's share sheet, and rejects when it can't. Leaving the sheet is no failure. */
export async function shareText(text: string) {
  await Share.share({ message: text });
}
