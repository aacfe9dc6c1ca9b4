import { SheetProvider } from 'react-native-actions-sheet';
import FlashMessage from 'react-native-flash-message';

/** Where the bottom sheets and the warnings of forms show, over every screen. */
export function GlobalHosts() {
  return (
    <>
      <SheetProvider />
      <FlashMessage position="top" />
    </>
  );
}
