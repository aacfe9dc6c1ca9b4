import { AppSettings } from '../core/AppSettings';
import { countryRules } from '../core/countries';
import { localNumber } from '../core/localNumber';
import type { Fields } from '../core/requests/ApiClient';
import { store } from '../core/store/appStore';
import type { Address, Country, Emirate, Region } from './records';
import type { MapPlace } from './servedPlace';

export type AddressType = 'Home' | 'Work' | 'Others';

/** An address as a form holds it. */
export interface AddressForm {
  /** Of the address being changed; without it a new one is added. */
  address_id?: number;
  isGiftAddress?: boolean;
  country: Country;
  currentEmirate: Partial<Emirate>;
  addressRegion: Partial<Region>;
  /** The point chosen on the map for this address. Without one a saved position stays as it is. */
  selectedRegion?: { lat?: number; lng?: number };
  /** The text of its place on the map. */
  address?: string;
  name: string;
  street: string;
  building: string;
  apartmentNum: string;
  addtionNotes: string;
  phone: string;
  callingCode?: string;
  addressType?: AddressType;
  /** The customer's own word for the type "Others". */
  otherAdress: string;
  isDefault: boolean;
}

const usualCallingCode = () => countryRules(AppSettings.getCountryObj().id).callingCode;

export function newAddressForm(): AddressForm {
  const { currentEmirate, currentRegion } = store.getState().address;
  const country = AppSettings.getCountryObj();
  return {
    country,
    currentEmirate,
    addressRegion: currentRegion,
    name: '',
    street: '',
    building: '',
    apartmentNum: '',
    addtionNotes: '',
    phone: '',
    callingCode: usualCallingCode(),
    otherAdress: '',
    isDefault: false,
  };
}

export function formOfAddress(address: Address): AddressForm {
  const type = address.address_type ?? '';
  const isOwnWord = type !== 'Home' && type !== 'Work';
  return {
    address_id: address.id,
    country: AppSettings.getCountryObj(),
    currentEmirate: address.emirate ?? {},
    addressRegion: address.region ?? {},
    address: address.address,
    name: address.name ?? '',
    street: address.street_name ?? '',
    building: address.building_number ?? '',
    apartmentNum: address.apartment_num ?? '',
    addtionNotes: address.notes ?? '',
    phone: address.mobile ?? '',
    callingCode: address.country_code || undefined,
    addressType: isOwnWord ? 'Others' : type,
    otherAdress: isOwnWord ? type : '',
    isDefault: !!address.is_default,
  };
}

/** An address may be saved without a calling code. A new number goes out with the one that shows. */
export const phoneTyped = ({ callingCode = usualCallingCode() }: AddressForm, phone: string) => ({
  phone,
  callingCode,
});

/** The fields that a place chosen on the map fills in. */
export const fieldsOfPlace = ({ country, emirate, region, point }: MapPlace) => ({
  country,
  currentEmirate: emirate,
  addressRegion: region,
  selectedRegion: { lat: point.lat, lng: point.lng },
  address: point.address,
});

/** The form as the server reads it. */
export function fieldsOf(form: AddressForm): Fields {
  const type = form.addressType === 'Others' ? form.otherAdress.trim() : form.addressType;
  const name = form.name.trim();
  return {
    address_id: form.address_id,
    name: name || type,
    address: form.address ?? name,
    street_name: form.street,
    lat: form.selectedRegion?.lat,
    lng: form.selectedRegion?.lng,
    region_id: form.addressRegion.id,
    apartment_num: form.apartmentNum,
    mobile: localNumber(form.phone, form.callingCode),
    country_code: form.callingCode?.replace('+', ''),
    building_number: form.building,
    notes: form.addtionNotes,
    address_type: type,
    is_gift: !!form.isGiftAddress,
    is_default: form.isDefault ? 1 : 0,
  };
}
