import { anything } from '../../core/requests/readers';
import { okOrCreated, request, type Done } from '../../core/requests/request';
import type { Region } from '../../location/records';
import type { PickedPicture } from '../../platform/pictures';
import { postWithPicture } from '../postWithPicture';

interface StoreRegistration {
  name: string;
  country_code: string;
  mobile: string;
  email: string;
  /** What the company does, in its own words. */
  work_type: string;
  bio: string;
}

/** Asks for a place among the shops; the server spells the path so. */
export const registerStore = (
  store: StoreRegistration,
  emirates: readonly Region[],
  registry: PickedPicture,
  ...[succeeded, failed]: Done
) => {
  const chosen = emirates.map(({ id }, index) => [`emirate_id[${index}]`, id]);
  const fields = { ...store, ...Object.fromEntries(chosen) };
  const sent = postWithPicture('regsiter-store', fields, registry);
  return request(sent, anything, succeeded, failed, okOrCreated);
};
