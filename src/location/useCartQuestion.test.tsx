/*
 * Puts useCartQuestion on a small page and checks where the customer is served, where the order
 * goes and which carts are left. The mocked get and post work on one list of ids, `carts`, which a
 * test fills before open() presses Go. The page moves only on a truthy answer, and `ended`
 * receives that answer, so a test can wait for it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';

import { AppSettings } from '../core/AppSettings';
import { ApiClient, type Fields, type Options, type Reply } from '../core/requests/ApiClient';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { show } from '../showInTest';
import { moveTo } from './moveTo';
import type { Address } from './records';
import { deliverTo } from './servedPlace';
import { useCartQuestion } from './useCartQuestion';

const at = (id: number, branch: number, name?: string): Address => ({
  id,
  name,
  emirate: { id: branch, name: 'Emirate' },
  region: { id: branch, name: 'Area' },
  branch: { id: branch },
});
/**
 * home and villa share branch 1, so moving between them asks nothing; office at branch 2 puts the
 * carts at stake.
 */
const [home, villa, office] = [at(1, 1), at(2, 1), at(3, 2)];
const answered = (data: unknown): Reply => ({ status: 200, data: { status: 200, data } });
/**
 * The refusal sits in the body, inside a reply whose own status is 200.
 */
const refused: Reply = { status: 200, data: { status: 422, msg: 'Being prepared', data: null } };

/** The carts on both servers, and whether these let one go. */
let carts: number[];
let refusals: number;
const alerts = jest.spyOn(window, 'alert');

/** Those from 100 on lie in the market, which isn't in force here. */
const liesAt = (server?: Options) => (id: number) =>
  id >= 100 === !!server?.baseURL?.includes('market');

beforeEach(() => {
  refusals = 0;
  alerts.mockReset();
  jest.spyOn(ApiClient, 'get').mockImplementation(async (_path, server) => {
    const lineOf = (id: number) => ({ id, quantity: 1, product: { id } });
    return answered(carts.filter(liesAt(server)).map((id) => ({ id, details: [lineOf(id)] })));
  });
  jest.spyOn(ApiClient, 'post').mockImplementation(async (_path, fields: Fields = {}, server) => {
    // With refusals at 1 the first post fails and its cart stays: of [7, 8] the 7 is left while 8
    // goes.
    if (refusals-- > 0) return refused;
    // Both the id and the server must match, so 101 stays if it is emptied without the market's
    // server.
    carts = carts.filter((id) => id !== fields.cart_id || !liesAt(server)(id));
    return answered(null);
  });
});

function open(address: Address, isLeft = false, accept?: () => Promise<unknown>) {
  deliverTo(home);
  store.dispatch({ type: CartActionTypes.SET_ADDRESS, data: home });
  const ended = jest.fn();
  function Page() {
    const { askToMove, question } = useCartQuestion();
    const go = async () => {
      const isMoving = await askToMove(address, undefined, accept);
      if (isMoving) moveTo(address);
      ended(isMoving);
    };
    return (
      <>
        <button onClick={go}>Go</button>
        {question}
      </>
    );
  }
  const { navigation } = show(<Page />, { customer: { id: 5 } });
  // askToMove() reads the focus only after the carts have loaded, so it is set before the click.
  navigation.isFocused.mockReturnValue(!isLeft);
  // A test may open two pages; the last button belongs to the newest.
  fireEvent.click(screen.getAllByText('Go').at(-1)!);
  return ended;
}

const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

const outcome = () => ({
  served: AppSettings.getSelectedAddress()?.id,
  branch: ApiClient.getBranchId(),
  order: store.getState().cart.selectedAddress?.id,
  carts,
});

// The last column reads address, branch, order, carts. In the last row address 1 is the one in
// force but now lies at branch 2: it is dropped before the question, so Cancel leaves no address
// while branch 1 and cart 7 stay.
test.each([
  ['of the same branch takes the order along', villa, [7, 8], [], [2, 1, 2, [7, 8]]],
  ['of another branch is free without carts', office, [], [], [3, 2, 3, []]],
  ['of another branch costs the carts', office, [7, 8], ['Change'], [3, 2, 3, []]],
  ['of another branch can be left for the carts', office, [7], ['Cancel'], [1, 1, 1, [7]]],
  ['of another branch costs the other section its carts', office, [101], ['Change'], [3, 2, 3, []]],
  ['of another branch asks once about both sections', office, [7, 101], ['Change'], [3, 2, 3, []]],
  ['that has moved away gets no order', at(1, 2), [7], ['Cancel'], [undefined, 1, undefined, [7]]],
])('an address %s', async (_what, address, filled, answers, [served, branch, order, left]) => {
  carts = filled;
  const ended = open(address);
  for (const answer of answers) await press(answer);
  await waitFor(() => expect(ended).toHaveBeenCalledWith(!answers.includes('Cancel')));
  expect(outcome()).toEqual({ served, branch, order, carts: left });
});

test.each([
  ['', [7, 8], [7]],
  [' in the other section', [101, 102], [101]],
])(
  'a clearing refused%s says why, and asks once more about what is left',
  async (_where, filled, left) => {
    carts = filled;
    refusals = 1;
    const ended = open(office);
    await press('Change');
    await waitFor(() => expect(alerts).toHaveBeenCalledWith('Being prepared'));
    expect(outcome()).toMatchObject({ served: 1, carts: left });
    // The question comes back because a cart is left; the move happens only once both sections are
    // empty.
    await press('Change');
    await waitFor(() => expect(ended).toHaveBeenCalled());
    expect(outcome()).toMatchObject({ served: 3, carts: [] });
  },
);

test('nobody stays for the carts of a section whose server is out of reach', async () => {
  carts = [101];
  // Only requests with a server option fail. Their error doesn't stop the move, as askToMove()
  // checks the result of askForCarts() alone.
  jest.mocked(ApiClient.get).mockImplementation(async (_path, server) => {
    return server ? { error: { message: 'Network Error' } } : answered([]);
  });
  const ended = open(office);
  await waitFor(() => expect(ended).toHaveBeenCalledWith(true));
  expect(outcome()).toMatchObject({ served: 3, branch: 2 });
  expect(alerts).not.toHaveBeenCalled();
});

test('whoever leaves the page meanwhile stays where they are served', async () => {
  carts = [];
  const ended = open(office, true);
  await waitFor(() => expect(ended).toHaveBeenCalledWith(undefined));
  expect(outcome()).toMatchObject({ served: 1, branch: 1 });
});

test('whoever has chosen another place before the answer stays there', async () => {
  carts = [];
  let accept = (_isAccepted: boolean) => {};
  const ended = open(villa, false, () => new Promise((answer) => (accept = answer)));
  const moved = open(office);
  await waitFor(() => expect(moved).toHaveBeenCalledWith(true));
  // The click has already put the resolver into `accept`. The second page has raised the count of
  // questions since, so this yes belongs to an old turn and becomes undefined.
  accept(true);
  await waitFor(() => expect(ended).toHaveBeenCalledWith(undefined));
  expect(outcome()).toMatchObject({ served: 3 });
});
