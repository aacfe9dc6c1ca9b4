import { strings } from '../core/localisation/Localization';
import { showSuccess } from '../core/messages';
import { copyText } from './clipboard';

/** Browsers without a share sheet copy the text. */
export async function shareText(text: string) {
  if (!navigator.share) {
    await copyText(text);
    showSuccess(strings('Copied to the clipboard'));
    return;
  }
  await openShareSheet({ text });
}

export async function openShareSheet(shared: ShareData) {
  try {
    await navigator.share(shared);
  } catch (error) {
    // The customer left the sheet.
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
}
