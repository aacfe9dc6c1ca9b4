import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { screenHeight } from '../../core/theme/sizing';
import { AboveKeyboard } from '../../platform/AboveKeyboard';
import { ModalWindow } from '../../platform/ModalWindow';
import { PanelHeader } from './PanelHeader';

interface BottomPanelProps {
  isVisible: boolean;
  title?: string;
  /** Stands before the title. */
  before?: ReactNode;
  /** The cross, the back key and a tap above the panel. */
  onClose?: () => void;
  children?: ReactNode;
}

/** A panel at the lower edge, in front of everything else and above the keyboard. The caller hides it. */
export function BottomPanel({ isVisible, title, before, onClose, children }: BottomPanelProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ModalWindow isVisible={isVisible} label={title} onClose={onClose}>
      <AboveKeyboard style={styles.backdrop}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={onClose}
          accessible={false}
          tabIndex={-1}
        />
        <View style={[styles.panel, { paddingBottom: bottom }]}>
          <PanelHeader title={title} before={before} onClose={onClose} />
          {children}
        </View>
      </AboveKeyboard>
    </ModalWindow>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: {
    // The keyboard may leave it less room than its content needs.
    flexShrink: 1,
    maxHeight: screenHeight * 0.86,
    borderTopStartRadius: 24,
    borderTopEndRadius: 24,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
});
