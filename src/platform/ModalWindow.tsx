import type { ReactNode } from 'react';
import { Modal } from 'react-native';

export interface ModalWindowProps {
  isVisible: boolean;
  /** What a screen reader says when it opens. */
  label?: string;
  /** The back key. Without it the window can't be left that way. */
  onClose?: () => void;
  children: ReactNode;
}

/** A see-through window in front of the whole app. */
export const ModalWindow = ({ isVisible, onClose, children }: ModalWindowProps) => (
  <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onClose}>
    {children}
  </Modal>
);
