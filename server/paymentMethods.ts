/** Which services split an amount into instalments. */
export const paymentMethods = (amount: number) => ({
  tabby: amount >= 100 && amount <= 5000,
  tamara: amount >= 500,
});
