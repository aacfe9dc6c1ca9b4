import { startedRightToLeft } from './layoutDirection';

/** Browsers would begin an English text of an Arabic page at the left. */
export const textStart = { textAlign: startedRightToLeft ? 'right' : 'left' } as const;
