/*
 * Keeps the country, emirate, region, branch and address in force as one slice of the store. Each
 * change action replaces one record whole and touches none of the others: a new country leaves the
 * old emirate and region standing until their own actions come. Signing out empties the address
 * alone.
 */
import type { Address, Branch, Country, Emirate, Region } from '../../location/records';
import { sliceReducer } from './sliceReducer';

/** The location in force. An empty record means that nothing is chosen. */
export interface AddressState {
  currentCountry: Partial<Country>;
  currentEmirate: Partial<Emirate>;
  currentRegion: Partial<Region>;
  currentBranch: Branch;
  currentAddress: Partial<Address>;
}

export interface AddressPayloads {
  CHANGE_COUNTRY: { data: Partial<Country> };
  CHANGE_EMIRATE: { data: Partial<Emirate> };
  CHANGE_REGION: { data: Partial<Region> };
  CHANGE_BRANCH: { data: Branch };
  CHANGE_FULLADDRESS: { data: Partial<Address> };
  SIGN_OUT: object;
}

const defaults: AddressState = {
  currentCountry: {},
  currentEmirate: {},
  currentRegion: {},
  currentBranch: {},
  currentAddress: {},
};

/**
 * The `void` matters: a case that changes its draft and also returns a value makes Immer throw.
 */
export const addressReducer = sliceReducer<AddressState, AddressPayloads>(defaults, {
  CHANGE_COUNTRY: (address, { data }) => void (address.currentCountry = data),
  CHANGE_EMIRATE: (address, { data }) => void (address.currentEmirate = data),
  CHANGE_REGION: (address, { data }) => void (address.currentRegion = data),
  CHANGE_BRANCH: (address, { data }) => void (address.currentBranch = data),
  CHANGE_FULLADDRESS: (address, { data }) => void (address.currentAddress = data),
  // The place stays, so that the app can go on showing what is delivered there.
  SIGN_OUT: (address) => void (address.currentAddress = {}),
});
