/*
 * Tests the second step of a transfer inside a real navigator, with the requests and the toast
 * replaced. send() builds the stack, types 50 and presses the button, but leaves the post
 * unanswered. Each test then answers it in its own way and looks at the open pages, the number of
 * posts or the toast.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import { keepSession } from '../../auth/session';
import { ApiClient, type Reply } from '../../core/requests/ApiClient';
import { ChargeFromWalletStep2 } from './ChargeFromWalletStep2';

// Jest lifts this call above the imports, so the page already gets the replaced toast.
jest.mock('react-native-toast-message', () => ({ show: jest.fn(), hide: jest.fn() }));

const Stack = createNativeStackNavigator();
const Empty = () => null;
/**
 * The balance of 250 covers the 50 that send() types.
 */
const customer = { id: 1, mobile: '501234567', balance: 250 };
const profile = { status: 200, data: { data: customer } };
/**
 * The status stands twice, for the HTTP reply and inside its body. The replies in the table
 * further down lack the inner one.
 */
const done = { status: 200, data: { status: 200, data: null } };
const routes = ['Home', 'ChargeFromWallet', 'ChargeFromWalletStep2'];

/** Sends 50 as a customer does who came by way of the first step. */
function send() {
  const navigation = createNavigationContainerRef();
  // Does nothing until the Promise below is created; its executor runs at once and puts the real
  // resolve here.
  let answer = (_reply: Reply) => {};
  // A repeated spyOn gives back the spy that is already there, with its calls. Clearing it lets
  // toHaveBeenCalledTimes(1) count the posts of one test.
  const post = jest
    .spyOn(ApiClient, 'post')
    .mockClear()
    .mockReturnValue(new Promise((resolve) => (answer = resolve)));
  jest.spyOn(ApiClient, 'get').mockResolvedValue(profile);
  // Has to come before render, so that the page finds a signed-in customer from the start.
  keepSession({ user: customer, token: 'a token' });
  const user = { first_name: 'Mariam', mobile: '502223344' };
  // Index 2 is the last of the three routes, so the second step is in front with two pages below
  // it.
  const state = { index: 2, routes: routes.map((name) => ({ name, params: { user } })) };
  render(
    <SafeAreaProvider>
      <NavigationContainer ref={navigation} initialState={state}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Empty} />
          <Stack.Screen name="ChargeFromWallet" component={Empty} />
          <Stack.Screen name="ChargeFromWalletStep2" component={ChargeFromWalletStep2 as never} />
          <Stack.Screen name="ChargeComplete" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
  fireEvent.change(screen.getByRole('textbox'), { target: { value: '50' } });
  fireEvent.click(screen.getByRole('button', { name: 'send' }));
  return {
    post,
    navigation,
    // Looks up the variable when it is called. The async act waits for the updates that follow the
    // reply.
    answer: (reply: Reply) => act(async () => answer(reply)),
    open: () => navigation.getRootState()!.routes.map(({ name }) => name),
  };
}

test('money that was sent leads back to where the transfer began', async () => {
  const { answer, open } = send();
  await answer(done);
  // Both steps are gone, so going back from ChargeComplete can't reach the form again.
  expect(open()).toEqual(['Home', 'ChargeComplete']);
});

test.each<[string, Reply]>([
  // The server gave up waiting for the wallet, which may have moved the money.
  [
    'a breakdown',
    { error: { message: '504', response: { status: 504, data: { message: 'Time-out' } } } },
  ],
  ['an answer without a status', { status: 200, data: { msg: 'OK', data: null } }],
  ['another one', { status: 201, data: { msg: 'OK', data: null } }],
])('after %s nothing is sent again before the balance is known', async (_what, reply) => {
  const { post, answer, open } = send();
  // Must follow send(), which makes get answer with the profile. From here on the balance can't be
  // learned.
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ error: { message: 'no answer' } });
  await answer(reply);
  // No page was opened or closed, and in place of sending there is a button that asks for the
  // balance.
  expect(open()).toEqual(routes);
  const show = screen.getByRole('button', { name: 'Show my balance' });

  // Now the profile can be read again, and the button for sending returns once it has arrived.
  jest.spyOn(ApiClient, 'get').mockResolvedValue(profile);
  fireEvent.click(show);
  await waitFor(() => expect(screen.getByRole('button', { name: 'send' })).toBeTruthy());
  // The one post is from send(); asking for the balance didn't repeat the transfer.
  expect(post).toHaveBeenCalledTimes(1);
});

test('customers who were led away meanwhile stay there and hear of it', async () => {
  const { navigation, answer, open } = send();
  // Replaces the whole stack while the post is still waiting, so the reply comes after the page
  // has gone.
  act(() => navigation.reset({ routes: [{ name: 'Home' }] }));
  await answer(done);
  expect(open()).toEqual(['Home']);
  const text1 = 'The amount has been transferred successfully';
  // ChargeComplete wasn't opened over Home, so the toast is what brings the news.
  expect(Toast.show).toHaveBeenLastCalledWith({ type: 'success', text1 });
});
