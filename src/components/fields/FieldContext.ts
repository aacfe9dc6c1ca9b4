import { createContext, type RefObject } from 'react';

import type { TextInputHandle } from '../TextInput';

interface Field {
  /** The text in the box, which taps on the box lead to. */
  input: RefObject<TextInputHandle | null>;
  /** It says itself what the text in it holds. */
  isButton: boolean;
  setIsFocused: (isFocused: boolean) => void;
}

/** What a box and the text in it know of each other. */
export const FieldContext = createContext<Field | undefined>(undefined);
