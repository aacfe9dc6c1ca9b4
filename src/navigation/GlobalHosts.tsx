import { SheetProvider } from 'react-native-actions-sheet';
import FlashMessage from 'react-native-flash-message';

import { myfonts } from '../core/theme/myfonts';
import { allowFontScaling } from '../platform/textScaling';

/** Where the bottom sheets and the warnings of forms show, over every screen. */
export function GlobalHosts() {
  return (
    <>
      <SheetProvider />
      <FlashMessage
        position="top"
        titleStyle={{ fontFamily: myfonts.Regular }}
        titleProps={{ allowFontScaling }}
      />
    </>
  );
}
