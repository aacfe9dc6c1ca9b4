import { ApiClient, type Fields } from '../core/ApiClient';
import { strings } from '../core/localisation/Localization';
import { showSuccess, tellFailure } from '../core/messages';
import { request, requestList, type Done, type Failed } from '../core/request';
import { fieldsOf, type AddressForm } from './addressForm';
import { getBranch } from './locationRequests';
import type { Address } from './records';

/** The customer's own delivery addresses, without those of gift recipients. */
export const getAddresses = (...done: Done<Address[]>) =>
  requestList(ApiClient.get<Address[]>('user/addresses?is_gift=2'), ...done);

export const addAddress = (fields: Fields, ...[succeeded, failed]: Done<Address>) =>
  request(ApiClient.post<Address>('user/address/add', fields), succeeded, failed, [200, 201]);

export const editAddress = (fields: Fields, ...done: Done<Address>) =>
  request(ApiClient.post<Address>('user/address/update', fields), ...done);

export const deleteAddress = (addressId: number, ...[succeeded, failed]: Done<unknown>) =>
  request(
    ApiClient.post('user/address/delete', { address_id: addressId }),
    succeeded,
    tellFailure(failed),
  );

/** Saves an address once a branch is found that serves it, and tells how it went. */
export async function _addAddress(
  form: AddressForm,
  saved: (address: Address) => void,
  failed?: Failed,
) {
  const { currentEmirate, addressRegion } = form;
  const refused = tellFailure(failed);
  const branch = await getBranch(currentEmirate.id, addressRegion.id, undefined, refused);
  if (!branch) return;

  const save = form.address_id ? editAddress : addAddress;
  await save(
    fieldsOf(form),
    ({ data }) => {
      saved(data);
      showSuccess(strings('Your address added successfully'));
    },
    refused,
  );
}
