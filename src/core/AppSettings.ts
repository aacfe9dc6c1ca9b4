import type { Address, Country, Emirate, Region } from '../location/records';
import { heldValue } from './heldValue';
import { UAE } from './UAE';

export interface SectionPictures {
  section_kalvora_30_min_image?: string;
  section_kalvora_image?: string;
  section_darvo_image?: string;
  section_virel_image?: string;
}

/** The place picked on the map for an address that is not saved yet. */
export interface NewAddressData {
  lat?: number;
  lng?: number;
  address?: string;
  emirate?: Emirate;
  area?: Region;
}

const currency = heldValue('');
const country = heldValue<Country>(UAE);
const sectionPictures = heldValue<SectionPictures>({});
const selectedAddress = heldValue<Address | undefined>(undefined);
const newAddressData = heldValue<NewAddressData | undefined>(undefined);
/** Unknown until the country's settings are there. */
const darvoStatus = heldValue<number | undefined>(undefined);
const allowOTP = heldValue(true);

/** App-wide values of this run. Components read them with the hooks below, which follow a change. */
export const AppSettings = {
  setCurrency: currency.set,
  getCurrency: currency.get,
  setCountry: country.set,
  getCountry: country.get,
  setCountryObj: country.set,
  getCountryObj: country.get,
  setAppSectionsImgs: sectionPictures.set,
  getAppSectionsImgs: sectionPictures.get,
  setSelectedAddress: selectedAddress.set,
  getSelectedAddress: selectedAddress.get,
  setNewAddressData: newAddressData.set,
  getNewAddressData: newAddressData.get,
  setDarvoStatus: darvoStatus.set,
  getDarvoStatus: darvoStatus.get,
  setAllowOTP: allowOTP.set,
  getAllowOTP: allowOTP.get,
};

export const useCurrency = currency.useValue;
export const useCountry = country.useValue;
export const useAppSectionsImgs = sectionPictures.useValue;
export const useSelectedAddress = selectedAddress.useValue;
export const useNewAddressData = newAddressData.useValue;
export const useDarvoStatus = darvoStatus.useValue;
