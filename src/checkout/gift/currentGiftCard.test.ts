import { originKey } from '../../core/server';
import { dispatch } from '../../core/store/appStore';
import { currentGiftCard, writeGiftCard } from './currentGiftCard';

/** The server tells of the gifts that are in the cart. */
const tell = (...ids: number[]) =>
  dispatch({
    type: 'CART_DATA',
    owner: originKey(),
    data: ids.map((id) => ({ id, department: { id: 168 }, details: [] })),
  });
const serveIn = (country: number) =>
  dispatch({ type: 'CHANGE_SERVER', data: { country, kind: 'meat' } });
const message = () => currentGiftCard().message;

test('a card goes with the last of the gifts that it was written for', () => {
  tell(5, 6);
  writeGiftCard({ message: 'Mariam, I love you' });
  tell(6, 7);
  expect(message()).toBe('Mariam, I love you');
  tell(7);
  expect(message()).toBe('');
});

test('a card waits while the customer is served in another country, whose gifts have their own', () => {
  tell(5);
  writeGiftCard({ message: 'Mariam, I love you' });
  serveIn(1);
  tell(5);
  expect(message()).toBe('');
  tell();
  serveIn(0);
  expect(message()).toBe('Mariam, I love you');
});
