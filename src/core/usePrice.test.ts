/*
 * Checks how the two hooks write an amount for countries with two and with three decimals, once as
 * a price and once as a sum.
 */
import { renderHook } from '@testing-library/react';

import { AppSettings } from './AppSettings';
import { UAE } from './UAE';
import { usePrice, useTotalPrice } from './usePrice';

const [uae, oman, kuwait] = [0, 1, 3];
/**
 * In exact numbers this is 68.325, so country 0 shows 68.32 and country 1 keeps all three
 * decimals.
 */
const oneAndAHalfKilos = 1.5 * 45.55;

test.each([
  [uae, 96.6, '96.6', '96.60'],
  [uae, oneAndAHalfKilos, '68.32', '68.32'],
  [uae, 0.1 + 0.2, '0.3', '0.30'],
  [oman, oneAndAHalfKilos, '68.325', '68.325'],
  [kuwait, 5, '5', '5.000'],
])('in country %i, %d is the price %s and the sum %s', (id, amount, price, sum) => {
  AppSettings.setCountry({ ...UAE, id });
  AppSettings.setCurrency('money');
  const { result } = renderHook(() => [usePrice()(amount), useTotalPrice()(amount)]);
  expect(result.current).toEqual([`${price}\u00A0money`, `${sum}\u00A0money`]);
});
