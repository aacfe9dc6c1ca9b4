/*
 * Runs renewAddresses against a stubbed server answer and checks which address is selected
 * afterwards.
 */
import { AppSettings } from '../core/AppSettings';
import { ApiClient } from '../core/requests/ApiClient';
import { deliverTo } from './servedPlace';
import { renewAddresses } from './useOwnAddresses';

const place = { id: 1, name: 'Abu Dhabi' };

test.each([
  ['is forgotten once the server has no addresses', { status: 200, data: [] }, undefined],
  ['outlives an answer that tells of none', { status: 200 }, 5],
])('the address in force %s', async (_what, data, served) => {
  // Puts address 5 in force first, so that both cases start alike and the second can expect 5
  // back.
  deliverTo({ id: 5, emirate: place, region: place, branch: place });
  jest.spyOn(ApiClient, 'get').mockResolvedValue({ status: 200, data: data as never });
  await renewAddresses();
  expect(AppSettings.getSelectedAddress()?.id).toBe(served);
});
