import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import ActionSheet from 'react-native-actions-sheet';

import { closeSheet, type SheetId } from '../../core/routing/sheets';
import { DoubleTapCover } from '../../platform/DoubleTapCover';
import { useFrontLayer } from '../../platform/useFrontLayer';

export type SheetLook = keyof typeof looks;

interface BottomSheetProps {
  id: SheetId;
  /** What a screen reader says when it opens. */
  label: string;
  look?: SheetLook;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a sheet. Swiping it down, a tap above it and the back key close it without an answer. */
export function BottomSheet({ id, label, look = 'white', style, children }: BottomSheetProps) {
  const [layer, leave] = useFrontLayer(() => closeSheet(id), label);

  return (
    <View {...layer} role="dialog" aria-modal aria-label={label} style={StyleSheet.absoluteFill}>
      <ActionSheet
        id={id}
        gestureEnabled
        // In a window of its own it would cover the messages.
        isModal={false}
        closeOnPressBack={false}
        backdropProps={{ accessible: false, tabIndex: -1 }}
        openAnimationConfig={quickly}
        // Whoever opened it may move the focus as soon as the answer is there.
        onClose={leave}
        containerStyle={looks[look]}
        indicatorStyle={styles.handle}
      >
        <View style={style}>{children}</View>
      </ActionSheet>
      <DoubleTapCover />
    </View>
  );
}

const styles = StyleSheet.create({
  handle: { width: 40, marginTop: 10, backgroundColor: '#D4D4D4' },
});

const quickly = { damping: 60, mass: 1, stiffness: 900, overshootClamping: true };

/** The top corners meet. */
const arch = { borderTopLeftRadius: 200, borderTopRightRadius: 200 };

const looks = StyleSheet.create({
  white: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#FFFFFF' },
  grey: { backgroundColor: '#F3F3F3' },
  arched: { ...arch, backgroundColor: '#F3F3F3' },
  archedWhite: { ...arch, backgroundColor: '#FFFFFF' },
});
