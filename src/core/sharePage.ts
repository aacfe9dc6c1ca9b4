import { shareText } from '../platform/shareText';
import { showAlert } from '../platform/showAlert';
import { AppConstants } from './AppConstants';

/** Lets the customer send others a link that opens a page of the app. */
export async function sharePage(path: string) {
  try {
    await shareText(`${AppConstants.KALVORA_SHARE_URL}${path}`);
  } catch (error) {
    showAlert((error as Error).message);
  }
}
