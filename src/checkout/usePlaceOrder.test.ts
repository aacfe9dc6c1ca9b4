/*
 * Runs the hook that places an order against a stubbed ApiClient and checks what it asks of the
 * server. Each case goes through order(), which sets up the stubs, presses once and gives back the
 * requests in the order they were made. The cases then look at the order of the paths or at the
 * card in the body of the first request.
 */
import { act } from '@testing-library/react';

import { ApiClient, type Fields } from '../core/requests/ApiClient';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { showHook } from '../showInTest';
import { PaymentMethod, type CheckoutSummary } from './records';
import { usePlaceOrder } from './usePlaceOrder';

// The hook calls this after a refusal, or when the next page can't be shown. Jest lifts the mock
// above the imports, so the hook gets it too.
jest.mock('../platform/showAlert', () => ({ showAlert: jest.fn() }));

const choices = {
  cartDelivery: {},
  deliveryAddressType: DeliveryAddressType.UserAddress,
  selectedAddress: { id: 9 },
  paymentMethod: PaymentMethod.CreditCard,
  creditCard: { id: 3 },
  usePoints: false,
  useWallet: false,
  codes: [],
};

/** Presses the button once. Gives back what the server was asked then. */
async function order(price: Partial<CheckoutSummary>, status = 200) {
  const asked: [path: string, fields?: Fields][] = [];
  jest.spyOn(ApiClient, 'post').mockImplementation(async (path, fields) => {
    asked.push([path, fields]);
    // The outer status stays 200 even for a refused order; the one inside the data tells the two
    // cases apart.
    return { status: 200, data: { status, data: { id: 42, total: 50 } } };
  });
  jest.spyOn(ApiClient, 'get').mockImplementation(async (path) => {
    asked.push([path]);
    return { status: 200, data: { status: 200, data: [] } };
  });
  // The case comes last in the spread, so its cards win over the defaults.
  const confirmPrice = async () => ({ total: 50, carts: [], ...price });
  const details = { department: { id: 1 }, notes: '' };
  const { result } = showHook(
    () => usePlaceOrder([{ id: 5, details: [] }], choices, confirmPrice, details),
    { customer: { id: 1 } },
  );
  // Pressed without a card, the hook falls back on the choices, and so on card 3.
  const [placeOrder] = result.current;
  await act(async () => placeOrder());
  return asked;
}

test.each([
  ['placed', 200],
  ['refused', 422],
])('the carts are loaded again after an order that was %s', async (_what, status) => {
  const asked = await order({}, status);
  // A refusal renews the addresses as well, so what follows the first two requests is left out.
  expect(asked.slice(0, 2).map(([path]) => path)).toEqual(['orders/create', 'cart']);
});

// Card 3 is chosen each time. With cards 2 and 3 it is found and sent; with card 2 alone it is
// dropped. An empty list drops it too, because every() is true of nothing, while an undefined list
// skips the check and keeps it.
test.each([
  ['that the server still has goes with the order', [{ id: 2 }, { id: 3 }], 3],
  ['that was deleted meanwhile does not', [{ id: 2 }], undefined],
  ['that was the last one, and deleted, does not', [], undefined],
  ['of which the server tells nothing goes with it', undefined, 3],
])('a bank card %s', async (_what, cards, sent) => {
  const [[, body] = []] = await order({ cards });
  expect(body?.card_id).toBe(sent);
});
