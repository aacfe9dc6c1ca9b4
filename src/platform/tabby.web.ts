/** The instalment kit runs on phones only. */
export const setTabbyKey = (_publicKey: string) => {};
