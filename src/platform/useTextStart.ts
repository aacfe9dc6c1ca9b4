import { use } from 'react';
import { unstable_TextAncestorContext as InsideText } from 'react-native';

// Phones mirror it with the layout. Without it iPhones go by their own language, or by the letters.
const start = { textAlign: 'left' } as const;

/** Begins a text where the layout begins. One inside another text would move that as well. */
export const useTextStart = () => (use(InsideText) ? undefined : start);
