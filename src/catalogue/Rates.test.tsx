/*
 * Plays the reviews page of shop 12 through its questionnaire, with `ApiClient` and the toast
 * mocked. `get` answers by path, either with the questions or with one review, while each test
 * sets the replies of `post` itself. The recorded calls show how often something was sent, loaded
 * or told.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import Toast from 'react-native-toast-message';

import { ApiClient, type Reply } from '../core/requests/ApiClient';
import { showScreen } from '../showInTest';
import { Rates } from './Rates';

/**
 * The outer status stays 200 even for a failure; the refusal is in the inner `status`, as with 422
 * below.
 */
const answer = (data: unknown, status = 200, msg?: string): Reply => ({
  status: 200,
  data: { status, data, msg },
});
const questions = [
  { id: 5, question: 'How was the meat?', tags: [3, 7, 9].map((id) => ({ id, tag: `tag ${id}` })) },
  { id: 6, question: 'How was the delivery?', tags: [{ id: 8, tag: 'quick' }] },
];
const review = { user: 'Sara', comment: 'Fresh', created_at: '2023-05-01 10:00:00', rating: 5 };

const get = jest
  .spyOn(ApiClient, 'get')
  .mockImplementation(async (path) => answer(path === 'rating_questions' ? questions : [review]));
const post = jest.spyOn(ApiClient, 'post');
const toast = jest.spyOn(Toast, 'show').mockImplementation();
// `mockClear` forgets the recorded calls but keeps the implementations, so `get` goes on
// answering.
beforeEach(() => [get, post, toast].forEach((spy) => spy.mockClear()));

/**
 * Without a customer the page is opened as a guest. Waiting for Sara's review makes sure that the
 * first load of the list is over.
 */
async function open(customer?: { id: number }, rating?: number) {
  showScreen(Rates, { params: { shopId: 12, rating }, customer });
  await screen.findByText('Sara');
}
const press = (role: string, name: string) => fireEvent.click(screen.getByRole(role, { name }));
/**
 * Counts the requests for the reviews alone, leaving out those for the questions.
 */
const listsLoaded = () => get.mock.calls.filter(([path]) => path === 'shop/get-rating/12').length;

test('a questionnaire sends each step once, tells a failure at its end and then shows the new review', async () => {
  // The promise below puts its own resolver here as soon as it is built. The third reply thus
  // stays open until the test calls it.
  let answerLast = (_: Reply) => {};
  post
    .mockResolvedValueOnce(answer(null, 422, 'Not yet'))
    .mockResolvedValueOnce(answer(null, 422, 'Not yet'))
    .mockReturnValueOnce(new Promise((settle) => (answerLast = settle)));
  await open({ id: 1 });

  press('button', 'Rate Shop');
  press('radio', '4');
  // Tag 9 is pressed twice and so taken off again. Tags 7 and 3 remain, in the order of pressing,
  // which is the order expected in the request.
  for (const tag of ['tag 9', 'tag 7', 'tag 3', 'tag 9']) press('checkbox', tag);
  // Two presses in a row stand for an impatient finger; question 5 may still be sent just once.
  press('button', 'Next');
  press('button', 'Next');
  await screen.findByRole('heading', { name: 'How was the delivery?' });

  // Presses again until the text field appears, as `getByRole` throws before that. The list of
  // requests below proves that the repeated presses sent nothing twice.
  await waitFor(() => {
    press('button', 'Next');
    screen.getByRole('textbox');
  });
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Thanks' } });
  await waitFor(() => {
    press('button', 'Add');
    expect(screen.queryByRole('dialog')).toBeNull();
  });
  // Longer than the page waits by itself.
  await act(() => new Promise((passed) => setTimeout(passed, 400)));
  // The 4 stars go with each request. Question 6 was left without tags and has no `tag_id` key at
  // all, and the comment goes without a question.
  expect(post.mock.calls).toEqual([
    ['shop/add-rate', { shop_id: 12, rating: 4, question_id: 5, 'tag_id[0]': 7, 'tag_id[1]': 3 }],
    ['shop/add-rate', { shop_id: 12, rating: 4, question_id: 6 }],
    ['shop/add-rate', { shop_id: 12, rating: 4, comment: 'Thanks' }],
  ]);
  // Two steps have been refused by now, yet nothing is told and nothing reloaded while the last
  // reply is open.
  expect([listsLoaded(), toast.mock.calls]).toEqual([1, []]);

  await act(async () => answerLast(answer(null)));
  expect(listsLoaded()).toBe(2);
  // One message for two refusals.
  expect(toast.mock.calls).toEqual([[{ type: 'error', text1: 'Not yet' }]]);

  // Opened again, it starts at the first question with no star or tag left from before.
  press('button', 'Rate Shop');
  screen.getByRole('heading', { name: 'How was the meat?' });
  for (const role of ['radio', 'checkbox']) {
    expect(screen.queryByRole(role, { checked: true })).toBeNull();
  }
});

// The rating is sent as 0 when no star was pressed, and the question goes out all the same.
test('no step needs stars', async () => {
  post.mockClear().mockResolvedValue(answer(null));
  await open({ id: 1 });
  press('button', 'Rate Shop');
  press('button', 'Next');
  expect(post).toHaveBeenCalledWith('shop/add-rate', { shop_id: 12, rating: 0, question_id: 5 });
});

test('guests are asked to sign in', async () => {
  await open();
  press('button', 'Rate Shop');
  screen.getByText('Please login first');
  expect(screen.queryByRole('radio')).toBeNull();
});

// 4.25 is rounded up to one decimal, and a missing average reads as zero. The same test checks
// that the review's date is written with the day first.
test.each([
  [4.25, 'Rating 4.3'],
  [undefined, 'Rating 0.0'],
])('an average of %s reads "%s"', async (rating, text) => {
  await open(undefined, rating);
  screen.getByText(text);
  screen.getByText('01/05/2023');
});
