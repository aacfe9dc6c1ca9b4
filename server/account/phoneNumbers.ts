import type { Request } from 'express';

/** Callers write calling codes with and without their "+". */
export const digitsOf = (code: unknown) => String(code ?? '').replace(/\D/g, '');

export const customerWith = ({ world }: Request, mobile: string, callingCode: unknown) =>
  world.customers.find(
    (customer) => customer.mobile === mobile && customer.country_code === digitsOf(callingCode),
  );

export const numberTaken = {
  en: 'This mobile number is already registered',
  ar: 'رقم الجوال مسجل من قبل',
};

/** The fewest digits that a number of the served countries has are 8, the most 9. */
export const isPhoneNumber = (mobile: string) => /^\d{8,9}$/.test(mobile);

export const noPhoneNumber = {
  en: 'Please enter a valid mobile number',
  ar: 'من فضلك أدخل رقم جوال صحيح',
};
