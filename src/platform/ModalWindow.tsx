import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { useCountClosing } from './closedWindows';
import { DoubleTapCover } from './DoubleTapCover';
import { leftByGesture } from './useFrontLayer';
import { WindowInTurn } from './WindowInTurn';

export interface ModalWindowProps {
  isVisible: boolean;
  /** What a screen reader says when it opens. */
  label?: string;
  /** The back key. Without it the window can't be left that way. */
  onClose?: () => void;
  children: ReactNode;
}

/** A see-through window in front of the whole app. Gestures need a root of their own in it. */
export function ModalWindow({ isVisible, onClose, children }: ModalWindowProps) {
  useCountClosing(isVisible);
  return (
    <WindowInTurn visible={isVisible} transparent animationType="fade" onRequestClose={onClose}>
      <GestureHandlerRootView {...leftByGesture(onClose)} style={styles.window}>
        {children}
        <DoubleTapCover />
      </GestureHandlerRootView>
    </WindowInTurn>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
