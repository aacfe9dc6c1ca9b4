/** Settles when so many milliseconds have passed. */
export const after = (milliseconds: number) =>
  new Promise<void>((passed) => setTimeout(passed, milliseconds));

/** Longer than the pause within a double tap, whose second tap may hit what has moved there since. */
export const DOUBLE_TAP = 300;
