/** Oman and Kuwait, by their ids: a rial and a dinar have a thousand parts. */
const withThousandths = [1, 3];

const decimalsIn = (country: number) => (withThousandths.includes(country) ? 3 : 2);

/** What is charged: app and server have to round alike. */
export function roundSum(sum: number, country: number) {
  const parts = 10 ** decimalsIn(country);
  return Math.round(sum * parts) / parts;
}

/** With all decimals, also where it is round. */
export const sumText = (sum: number, country: number) =>
  roundSum(sum, country).toFixed(decimalsIn(country));
