import { strings } from '../core/localisation/Localization';
import { showSuccess, tellFailure } from '../core/messages';
import { ApiClient, type Fields, type Options } from '../core/requests/ApiClient';
import { anything, list, needed } from '../core/requests/readers';
import {
  okOrCreated,
  request,
  type Done,
  type Failed,
  type Succeeded,
} from '../core/requests/request';
import { fieldsOf, type AddressForm } from './addressForm';
import { inCountry } from './inCountry';
import { checkServed } from './locationRequests';
import { Address } from './records';

/** The customer's own delivery addresses, without those of gift recipients. */
export const getAddresses = (...done: Done<Address[]>) =>
  request(ApiClient.get('user/addresses?is_gift=2'), needed(list(Address)), ...done);

/** The options say where the address lies, if not where the customer is served. */
const saving =
  (path: string, accepted?: number[]) =>
  (fields: Fields, succeeded?: Succeeded<Address>, failed?: Failed, options?: Options) =>
    request(ApiClient.post(path, fields, options), Address, succeeded, failed, accepted);

export const addAddress = saving('user/address/add', okOrCreated);
export const editAddress = saving('user/address/update');

export const deleteAddress = (addressId: number, ...[succeeded, failed]: Done) =>
  request(
    ApiClient.post('user/address/delete', { address_id: addressId }),
    anything,
    succeeded,
    tellFailure(failed),
  );

/** Saves an address if a branch serves it, and tells how it went. */
export async function _addAddress(
  form: AddressForm,
  saved?: (address: Address) => void,
  failed?: Failed,
) {
  const { currentEmirate, addressRegion, country } = form;
  const refused = tellFailure(failed);
  const { id: emirateId } = currentEmirate;
  const isServed = await checkServed(emirateId, addressRegion.id, country, undefined, refused);
  if (!isServed) return undefined;

  const save = form.address_id ? editAddress : addAddress;
  const answer = await save(
    fieldsOf(form),
    ({ data }) => {
      saved?.(data);
      showSuccess(strings('Your address added successfully'));
    },
    // One that is changed twice is the same.
    form.address_id ? refused : tellFailure(failed, 'Your address may have been saved'),
    inCountry(country),
  );
  return answer?.data;
}
