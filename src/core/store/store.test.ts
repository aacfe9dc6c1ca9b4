/*
 * Runs lists of actions through the root reducer and compares the outcome with the defaults; only
 * the last test builds real stores, to see what survives a restart. Where `toBe` is used on a
 * slice, it proves that the very same object came back. `toEqual` overlooks fields that are
 * undefined, and that is how cleared choices end up.
 */
import { CartActionTypes } from './CartActionTypes';
import { createAppStore, rootReducer, type AppAction, type AppState } from './createAppStore';

/**
 * An undefined state makes each slice answer with its defaults.
 */
const start = rootReducer(undefined, { type: 'none' });

/**
 * Each call begins at the defaults, so no test depends on another. `reduce` passes an index as
 * well, which the reducer ignores.
 */
const after = (...actions: AppAction[]): AppState => actions.reduce(rootReducer, start);

test('an action changes its own slice only, and an unknown one changes nothing', () => {
  const changed = after({ type: 'SET_LANGUAGE', data: 'ar' });
  expect(changed.session.language).toBe('ar');
  // Even inside the changed slice, the parts not written to keep their identity, so components
  // that select them don't render again.
  expect(changed.session.counts).toBe(start.session.counts);
  expect(changed.cart).toBe(start.cart);
  // The reducer's case is spelt SE_DRIVER_TIP, so this type matches none.
  expect(rootReducer(start, { type: 'SET_DRIVER_TIP', data: { id: 1 } })).toBe(start);
});

test('badge counters change one by one', () => {
  const { counts } = after(
    { type: 'UPDATE_NOTIFICATIONS_COUNT', countType: 'cart', count: 1 },
    { type: 'UPDATE_NOTIFICATIONS_COUNT', countType: 'notificaions', count: 4 },
    { type: 'UPDATE_NOTIFICATIONS_COUNT', countType: 'chat', count: 0 },
  ).session;
  expect(counts).toEqual({ cart: 1, notificaions: 4, chat: 0 });
});

test('a cart is delivered on a date or on a day, whichever was chosen last', () => {
  const { cartDelivery } = after(
    { type: 'CART_INIT', data: { 1: {} } },
    { type: 'SET_DATE', cartId: 1, data: '2027-01-05' },
    { type: 'SET_DAY', cartId: 1, data: 2 },
    { type: 'SET_DAY', cartId: 7, data: 3 },
    { type: 'SET_DATE', cartId: 7, data: '2027-01-06' },
    { type: 'SET_DAY', cartId: 8, data: 4 },
    { type: 'SET_DATE', cartId: 8 },
  ).cart;
  // Cart 1 had a date, then day 2 replaced it. Cart 7 was not in CART_INIT and gets its entry with
  // the first choice. Cart 8 loses its day to a SET_DATE without a date, which leaves both
  // undefined.
  expect(cartDelivery).toEqual({
    1: { selectedDay: 2 },
    7: { selectedDate: '2027-01-06' },
    8: {},
  });
});

test('clearing the checkout choices keeps the carts and where they go', () => {
  const { cart } = after(
    { type: 'CART_DATA', data: [{ id: 1, details: [] }] },
    { type: 'SET_DELIVERY_ADDRESS_TYPE', data: 'delivery_points' },
    { type: CartActionTypes.SET_DRIVER_TIP, data: { id: 1, amount: 5 } },
    { type: 'SET_PAYMENT_METHOD', data: 2 },
    { type: 'CLEAR_DATA' },
  );
  // Tip and payment method are gone, while the carts and the delivery type differ from the
  // defaults as they were set.
  expect(cart).toEqual({
    ...start.cart,
    data: [{ id: 1, details: [] }],
    deliveryAddressType: 'delivery_points',
  });
});

test('an address is no pick-up point', () => {
  const { cart } = after(
    { type: 'SET_DELIVERY_ADDRESS_TYPE', data: 'user_address' },
    { type: 'SET_ADDRESS', data: { id: 4 } },
    { type: 'SET_DELIVERY_ADDRESS_TYPE', data: 'user_address' },
  );
  // Choosing the same type again is no change and keeps the address.
  expect(cart.selectedAddress).toEqual({ id: 4 });
  // From the default type to this one is a change, so address 4 has to go: its id might be that of
  // some pick-up point.
  const pickUp = { type: 'SET_DELIVERY_ADDRESS_TYPE', data: 'delivery_points' } as const;
  expect(after({ type: 'SET_ADDRESS', data: { id: 4 } }, pickUp).cart.selectedAddress).toBe(
    undefined,
  );
});

// Carts 1 and 3 are given the same array, and the mark has to appear in both.
test('a favourite is marked in every cart that holds the product', () => {
  const details = [
    { id: 1, product: { id: 8 } },
    { id: 2, product: { id: 9 } },
  ];
  const { data } = after(
    {
      type: 'CART_DATA',
      data: [
        { id: 1, details },
        { id: 2, details: [] },
        { id: 3, details },
      ],
    },
    { type: 'PRODUCT_FAVORITE', id: 8, status: true },
  ).cart;
  const marked = [
    { id: 1, product: { id: 8, in_favourite: true } },
    { id: 2, product: { id: 9 } },
  ];
  expect(data).toEqual([
    { id: 1, details: marked },
    { id: 2, details: [] },
    { id: 3, details: marked },
  ]);
});

/**
 * The default server has country 0, so this one also changes the country and with it clears the
 * balance.
 */
const oman = { country: 1, kind: 'meat' } as const;
/**
 * Leaves traces in the session, address, cart and gift card slices, so that the two tests below
 * can tell what goes from what stays.
 */
const chosen: AppAction[] = [
  { type: 'UPDATE_USER', data: { user: { id: 1, first_name: 'Salem', balance: 69 }, token: 'a' } },
  { type: 'SET_LANGUAGE', data: 'ar' },
  { type: 'CHANGE_BRANCH', data: { id: 4 } },
  { type: 'SET_SELECTED_COUPON', data: 'EID' },
  { type: 'UPDATE_CART_DEPARTMENT', data: { id: 2 } },
  { type: 'CART_DATA', data: [{ id: 1, details: [] }], owner: 'me' },
  { type: 'SET_PAYMENT_CARD', data: { id: 1, card: '**** 1111' } },
  { type: 'RESTORE_GIFT_CARD_DATA', data: { message: 'My dear' } },
];

test('on another server nothing counts that was chosen on the last one', () => {
  const { session, cart, giftCard } = after(...chosen, { type: 'CHANGE_SERVER', data: oman });
  expect(session).toEqual({
    ...start.session,
    server: oman,
    language: 'ar',
    // The balance was one in dirhams.
    user: { user: { id: 1, first_name: 'Salem' }, token: 'a' },
  });
  expect(cart).toEqual(start.cart);
  // The gift card slice has no case for a change of server.
  expect(giftCard.message).toBe('My dear');
});

test('signing out leaves the language and where the app delivers', () => {
  const left = after(...chosen, { type: 'SIGN_OUT' });
  // Built from the defaults, so anything else left over in a slice, such as the user, the carts or
  // the gift card's message, fails the test.
  expect(left).toEqual({
    ...start,
    session: { ...start.session, language: 'ar' },
    address: { ...start.address, currentBranch: { id: 4 } },
  });
});

test('a gift card is restored field by field and cleared whole', () => {
  const restored = after(
    { type: 'ENABLE_PROFILE_IMG', data: false },
    { type: 'RESTORE_GIFT_CARD_DATA', data: { message: 'Eid Mubarak' } },
  );
  // `enableProfileImg` is true by default: the false shows that restoring a message left the other
  // fields alone.
  expect(restored.giftCard).toMatchObject({ message: 'Eid Mubarak', enableProfileImg: false });
  expect(rootReducer(restored, { type: 'CLEAR_GIFT_CARD_DATA' }).giftCard).toEqual(start.giftCard);
});

test('the next start finds what was stored, in a newer release too', async () => {
  const restored = ({ persistor }: ReturnType<typeof createAppStore>) =>
    new Promise<void>((done) => {
      // May run several times; resolving a promise again has no effect.
      const check = () => persistor.getState().bootstrapped && done();
      persistor.subscribe(check);
      // Subscribing reports later changes only, so a restore that is already over has to be asked
      // for.
      check();
    });

  const first = createAppStore();
  await restored(first);
  first.store.dispatch({ type: 'DIRECT_LOGIN', status: true });
  first.store.dispatch({ type: 'SKIP_AUTH', data: true });
  // Writes are put off and done bit by bit; without the flush the next store could read too early.
  await first.persistor.flush();

  const next = createAppStore();
  await restored(next);
  expect(next.store.getState().session.directLogin).toBe(true);
  // True in the first store, but on the blacklist and so never written.
  expect(next.store.getState().skipAuth.skipAuth).toBe(false);

  // The format of redux-persist: the prefix "persist:" before the key, and each slice as JSON text
  // inside the JSON. This session knows only its language, like one stored before the other fields
  // existed.
  localStorage.setItem('persist:root', JSON.stringify({ session: '{"language":"ar"}' }));
  const updated = createAppStore();
  await restored(updated);
  // The two-level merge fills the missing fields from the defaults; a merge of one level would
  // have put { language: 'ar' } in place of the whole session.
  expect(updated.store.getState().session).toEqual({ ...start.session, language: 'ar' });
});
