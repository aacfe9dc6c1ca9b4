/*
 * Checks which gift card is current as the cart, the country and the section change. The tests
 * drive the app's store with the actions that a server's cart and a change of server cause, then
 * read the card back through currentGiftCard. The order of calls matters: a card remembers the
 * gifts that are in the cart when it is written, so the cart has to be told first.
 */
import { idOf } from '../../catalogue/departmentKinds';
import { originKey, type ServerKind } from '../../core/requests/server';
import { dispatch, persistor } from '../../core/store/appStore';
import { createAppStore } from '../../core/store/createAppStore';
import { currentGiftCard, writeGiftCard } from './currentGiftCard';

/** The server tells of the gifts that are in the cart. */
const tell = (...ids: number[]) =>
  dispatch({
    type: 'CART_DATA',
    owner: originKey(),
    data: ids.map((id) => ({ id, department: { id: idOf('gift')! }, details: [] })),
  });
/**
 * Country 0 with the meat section is where the tests start, and where they return to.
 */
const serveIn = (country: number, kind: ServerKind = 'meat') =>
  dispatch({ type: 'CHANGE_SERVER', data: { country, kind } });
const message = () => currentGiftCard().message;

test('a card goes with the last of the gifts that it was written for', () => {
  tell(5, 6);
  writeGiftCard({ message: 'Mariam, I love you' });
  // Gift 5 is gone but 6 remains, so the card written for 5 and 6 still has a gift to go with.
  // Once 7 is alone, it has none.
  tell(6, 7);
  expect(message()).toBe('Mariam, I love you');
  tell(7);
  expect(message()).toBe('');
});

test('a card waits while the customer is served in another country, whose gifts have their own', () => {
  tell(5);
  writeGiftCard({ message: 'Mariam, I love you' });
  serveIn(1);
  // The same id 5 in another country is another gift, so an equal number must not bring the card
  // along.
  tell(5);
  expect(message()).toBe('');
  // Emptying this cart must not touch the card that waits for the other country.
  tell();
  serveIn(0);
  expect(message()).toBe('Mariam, I love you');
});

test('the market and the meat section keep a card each until its own gift is ordered', async () => {
  tell(5);
  writeGiftCard({ message: 'Mariam, I love you', addressRecipientName: 'Mariam' });
  serveIn(0, 'market');
  tell(5);
  expect(currentGiftCard().addressRecipientName).toBe('');
  writeGiftCard({ message: 'Enjoy the ride' });
  serveIn(0);
  expect(message()).toBe('Mariam, I love you');
  // Changes one field of a card that was parked until now. Its message has to survive, which is
  // checked at the end.
  writeGiftCard({ yourName: 'Salem' });

  await persistor.flush();
  const { store, persistor: next } = createAppStore();
  // Waits until the second store has reported on restoring the saved state. Its cards could be
  // missing if they were read earlier.
  await new Promise<void>((done) => next.subscribe(done));
  const { giftCard } = store.getState();
  serveIn(0, 'market');
  // Reads the cards of the second store, so this shows that a parked card is saved along with the
  // current one.
  expect(currentGiftCard({ giftCard }).message).toBe('Enjoy the ride');

  tell();
  expect(message()).toBe('');
  serveIn(0);
  expect(currentGiftCard()).toMatchObject({ message: 'Mariam, I love you', yourName: 'Salem' });
  tell(6);
  expect(message()).toBe('');
});
