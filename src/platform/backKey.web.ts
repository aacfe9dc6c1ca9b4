/** Browsers have no such key. */
export const holdBackKey = () => () => {};
