import { useSyncExternalStore } from 'react';
import { Keyboard, KeyboardAvoidingView } from 'react-native';

import type { AboveKeyboardProps } from './AboveKeyboard';

/**
 * The place of a closed keyboard is told without the system's bars, behind which the app reaches. The
 * view would keep their height free.
 */
export const AboveKeyboard = (props: AboveKeyboardProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    {...props}
    enabled={useSyncExternalStore(onKeyboardChange, isKeyboardOpen)}
  />
);

const isKeyboardOpen = () => Keyboard.isVisible();

function onKeyboardChange(changed: () => void) {
  const shown = Keyboard.addListener('keyboardDidShow', changed);
  const hidden = Keyboard.addListener('keyboardDidHide', changed);
  return () => {
    shown.remove();
    hidden.remove();
  };
}
