import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AboveKeyboard } from '../../platform/AboveKeyboard';
import { ModalWindow } from '../../platform/ModalWindow';

interface DialogProps {
  isVisible?: boolean;
  /** What a screen reader says when it opens. */
  label?: string;
  /** The back key and a tap beside the card. Without it the dialog can't be left that way. */
  onClose?: () => void;
  backdrop: string;
  /** Of the card. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card in the middle of the screen, in front of everything else. The caller hides it. */
export const Dialog = ({
  isVisible = false,
  label,
  onClose,
  backdrop,
  style,
  children,
}: DialogProps) => (
  <ModalWindow isVisible={isVisible} label={label} onClose={onClose}>
    <AboveKeyboard style={[styles.backdrop, { backgroundColor: backdrop }]}>
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={onClose}
        accessible={false}
        tabIndex={-1}
      />
      <View style={style}>{children}</View>
    </AboveKeyboard>
  </ModalWindow>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
