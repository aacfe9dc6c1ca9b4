import { startedRightToLeft } from './layoutDirection';

// Browsers would begin an English text of an Arabic page at the left.
const start = { textAlign: startedRightToLeft ? 'right' : 'left' } as const;

export const useTextStart = () => start;
