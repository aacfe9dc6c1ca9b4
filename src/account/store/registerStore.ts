import { ApiClient } from '../../core/ApiClient';
import { anything } from '../../core/readers';
import { request, type Done } from '../../core/request';
import type { Region } from '../../location/records';
import type { PickedPicture } from '../../platform/pictures';
import { uploadPicture } from '../../platform/uploadFile';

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
export async function registerStore(
  store: StoreRegistration,
  emirates: readonly Region[],
  registry: PickedPicture,
  ...[succeeded, failed]: Done
) {
  const fields = {
    ...store,
    ...Object.fromEntries(emirates.map(({ id }, index) => [`emirate_id[${index}]`, id])),
    image: await uploadPicture(registry),
  };
  const sent = ApiClient.post('regsiter-store', fields, ApiClient.withFiles);
  return request(sent, anything, succeeded, failed, [200, 201]);
}
