/** Papers can't be shown as a picture. */
export const isPdf = (address: string) => /\.pdf$/i.test(address);
