import { KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native';

export type AboveKeyboardProps = Omit<KeyboardAvoidingViewProps, 'behavior' | 'enabled'>;

/** Ends above the keyboard while that is open. */
export const AboveKeyboard = (props: AboveKeyboardProps) => (
  <KeyboardAvoidingView behavior="padding" {...props} />
);
