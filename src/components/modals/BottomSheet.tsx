import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import ActionSheet from 'react-native-actions-sheet';

import type { SheetId } from '../../core/sheets';

interface BottomSheetProps {
  id: SheetId;
  look?: keyof typeof looks;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The frame of a sheet. Swiping it down, a tap above it and the back key close it without an answer. */
export const BottomSheet = ({ id, look = 'white', style, children }: BottomSheetProps) => (
  <ActionSheet
    id={id}
    gestureEnabled
    // In a window of its own it would cover the messages.
    isModal={false}
    containerStyle={looks[look]}
    indicatorStyle={styles.handle}
  >
    <View style={style}>{children}</View>
  </ActionSheet>
);

const styles = StyleSheet.create({
  handle: { width: 40, marginTop: 10, backgroundColor: '#D4D4D4' },
});

const looks = StyleSheet.create({
  white: { borderTopLeftRadius: 24, borderTopRightRadius: 24, backgroundColor: '#FFFFFF' },
  grey: { backgroundColor: '#F3F3F3' },
  /** The top corners meet. */
  arched: {
    borderTopLeftRadius: 200,
    borderTopRightRadius: 200,
    backgroundColor: '#F3F3F3',
  },
});
