/*
 * Checks which discount a product shows when its own figure, its prices and a chosen size could
 * each supply one.
 */
import { screen } from '@testing-library/react';

import { FullProduct } from '../../product/fullProduct';
import { show } from '../../showInTest';
import { AboutGoods } from './AboutGoods';

/**
 * Halved from 100 to 50, so 50%.
 */
const size = { id: 7, price: 50, old_price: 100 };

// In the second case (125 - 100) / 125 gives 20%. In the third the size's 50% replaces the
// product's 15%.
test.each([
  ['its own discount', { discount: '15.00' }, undefined, '-15%'],
  ['the difference of its prices, for want of one', { old_price: 125 }, undefined, '-20%'],
  ['the discount of the chosen size', { discount: 15 }, size, '-50%'],
])('a product shows %s', (_which, more, chosen, shown) => {
  show(<AboutGoods product={FullProduct({ id: 1, price: 100, ...more })} size={chosen} />);
  screen.getByText(shown);
});
