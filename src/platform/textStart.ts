/** Phones begin every text where the layout begins, whatever its letters. */
export const textStart = undefined;
