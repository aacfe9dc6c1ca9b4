import { StatusBar, StyleSheet, View } from 'react-native';
import { SheetProvider } from 'react-native-actions-sheet';
import FlashMessage from 'react-native-flash-message';

import { RootWindows } from '../components/modals/RootWindow';
import { myfonts } from '../core/theme/myfonts';
import { closedWindows } from '../platform/closedWindows';
import { DoubleTapCover } from '../platform/DoubleTapCover';
import { allowFontScaling } from '../platform/textScaling';
import './sheets/SheetRegistry';

/**
 * Where the bottom sheets, some windows and the warnings of forms show, over every screen. A window that
 * closes leaves a cover for a moment.
 */
export function GlobalHosts() {
  const closed = closedWindows.useValue();
  return (
    <>
      {closed > 0 && <DoubleTapCover key={closed} />}
      <View style={styles.sheets}>
        <SheetProvider />
      </View>
      <RootWindows />
      <FlashMessage
        position="top"
        // Android draws the app behind its clock.
        statusBarHeight={StatusBar.currentHeight}
        // It would swallow a message that comes while the last fades out.
        animated={false}
        // Some are two sentences long.
        duration={5000}
        titleStyle={{ fontFamily: myfonts.Regular }}
        titleProps={{ allowFontScaling, role: 'alert' }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  // A layer of their own, so that messages lie above them.
  sheets: { ...StyleSheet.absoluteFill, zIndex: 0, pointerEvents: 'box-none' },
});
