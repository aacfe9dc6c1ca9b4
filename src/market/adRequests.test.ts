/*
 * Sends an ad, a comment and a bookmark to a mocked post and expects one call of the success
 * callback for each.
 */
import { ApiClient } from '../core/requests/ApiClient';
import { addToBookMark } from '../product/favouriteRequests';
import { AddAd, AddReview } from './adRequests';

test.each([
  ['an ad', AddAd, {}],
  ['a comment', AddReview, { ad_id: 7, review: 'How old is it?' }],
  ['a heart', addToBookMark, 7],
])('%s has arrived if the server says "created", and nothing more', async (_what, send, sent) => {
  // The list is empty, so success can't depend on a returned record.
  jest.spyOn(ApiClient, 'post').mockResolvedValue({ status: 201, data: { status: 200, data: [] } });
  const succeeded = jest.fn();
  await (send as Function)(sent, succeeded);
  expect(succeeded).toHaveBeenCalledTimes(1);
});
