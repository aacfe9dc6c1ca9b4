/*
 * Lists, adds, changes and deletes the addresses of customers. A request finds only those of its
 * own customer in its own country, because the lookups go through ownAddresses, which filters by
 * both. Sent fields pass through fieldsOf on the way in, and addressRecord adds the names of
 * places on the way out. After an address is added or changed, keepOneDefault has to run, or two
 * of them could be the default.
 */
import { Router, type Request } from 'express';

import { signedIn } from './account/signedIn';
import { answer, refuse } from './answer';
import type { CountryName } from './countries';
import { emirates } from './places';
import { numberIn } from './sentFields';

export interface SampleAddress {
  id: number;
  customer: number;
  /**
   * Decides in which list of emirates region_id and emirate_id are looked up.
   */
  country: CountryName;
  /** Missing where an area is no longer served. */
  region_id?: number;
  emirate_id?: number;
  name?: string;
  address?: string;
  street_name?: string;
  building_number?: string;
  apartment_num?: string;
  lat?: string;
  lng?: string;
  mobile?: string;
  country_code?: string;
  notes?: string;
  address_type?: string;
  /**
   * A number, unlike is_gift, with 0 for an address that is not the default.
   */
  is_default: number;
  is_gift: boolean;
  receiver_name?: string;
}

/**
 * Spread first in each entry, so that the entry's own fields win, as is_default: 1 does in the
 * address with id 1.
 */
const saved = { customer: 1, is_default: 0, is_gift: false, mobile: '501234567' };

export const sampleAddresses: SampleAddress[] = [
  {
    ...saved,
    id: 1,
    country: 'uae',
    region_id: 11,
    name: 'Home',
    address: 'شارع الريحان، مدينة خليفة، أبوظبي',
    street_name: 'Al Raihan Street',
    building_number: '55',
    apartment_num: '10',
    lat: '24.4202',
    lng: '54.5790',
    country_code: '971',
    address_type: 'Home',
    is_default: 1,
  },
  {
    ...saved,
    id: 2,
    country: 'uae',
    region_id: 21,
    name: 'Office',
    address: 'شارع الخيل الأول، البرشاء، دبي',
    street_name: 'First Al Khail Street',
    building_number: 'Palm Tower',
    apartment_num: '1204',
    lat: '25.1103',
    lng: '55.2012',
    country_code: '971',
    address_type: 'Work',
  },
  { ...saved, id: 3, country: 'uae', name: 'Old farm', building_number: '3', apartment_num: '1' },
  {
    ...saved,
    id: 4,
    country: 'saudi',
    region_id: 411,
    name: 'Grandparents',
    address: 'شارع العليا العام، العليا، الرياض',
    street_name: 'Olaya Street',
    building_number: '7',
    apartment_num: '2',
    lat: '24.6911',
    lng: '46.6850',
    address_type: 'Family',
  },
];

/** An address with the names of its places. */
export function addressRecord({ region_id, emirate_id, ...address }: SampleAddress) {
  // Either id is enough: region 11 alone leads to the emirate that has it among its regions. With
  // neither, as in the old farm, nothing matches, and emirate, region and branch stay undefined,
  // which JSON leaves out.
  const emirate = emirates[address.country].find(
    ({ id, regions }) => id === emirate_id || regions.some((region) => region.id === region_id),
  );
  // Looked for only inside the emirate found, so a record can have an emirate and no region.
  const region = emirate?.regions.find(({ id }) => id === region_id);
  return {
    ...address,
    emirate: emirate && { id: emirate.id, name: emirate.name },
    region: region && { id: region.id, name: region.name },
    branch: emirate?.branch,
  };
}

/**
 * Returns a new list of the same objects, so changing an entry of it changes the world's address.
 */
export const ownAddresses = ({ world, customer, country }: Request) =>
  world.addresses.filter((entry) => entry.customer === customer.id && entry.country === country);

/** The one that the request names. */
export const ownAddress = (request: Request) =>
  ownAddresses(request).find(({ id }) => id === numberIn(request.body.address_id));

/** What a form sends as text. Fields that it leaves out stay as they are. */
function fieldsOf({ body }: Request): Partial<SampleAddress> {
  // address_id is taken out so that it is not stored with the address. The other four are
  // converted from text, and an empty one counts as left out. The text "0" is not empty, so
  // is_default can be switched off with it. For is_gift only "true" means yes.
  const { address_id, region_id, emirate_id, is_default, is_gift, ...texts } = body;
  return {
    ...texts,
    ...(region_id && { region_id: Number(region_id) }),
    ...(emirate_id && { emirate_id: Number(emirate_id) }),
    ...(is_default && { is_default: Number(is_default) }),
    ...(is_gift && { is_gift: String(is_gift) === 'true' }),
  };
}

/**
 * Clears the mark on the customer's other addresses in this country; a default in another country
 * stays. An address that is not the default changes nothing, so a customer may also have none.
 */
function keepOneDefault(request: Request, chosen: SampleAddress) {
  if (!chosen.is_default) return;
  for (const address of ownAddresses(request)) {
    if (address !== chosen) address.is_default = 0;
  }
}

export const unknownAddress = { en: 'This address does not exist', ar: 'هذا العنوان غير موجود' };
const incomplete = { en: 'Please choose your region', ar: 'من فضلك اختر منطقتك' };

export const addresses = Router();
// A path given to use covers what lies below it, so the second one also guards add, update and
// delete.
addresses.use(['/user/addresses', '/user/address'], signedIn);

addresses.get('/user/addresses', (request, response) => {
  // Only the text "2" leaves gifts out. With another value, or none, they are listed too.
  const withoutGifts = request.query.is_gift === '2';
  const list = ownAddresses(request).filter(({ is_gift }) => !(withoutGifts && is_gift));
  answer(response, list.map(addressRecord));
});

addresses.post('/user/address/add', (request, response) => {
  const { addresses: all } = request.world;
  // The new id is one above the highest of all customers: 5 after the four samples, and 1 for an
  // empty list, thanks to the 0. The sent fields come last, so that they replace the 0 and false
  // above them.
  const address: SampleAddress = {
    id: Math.max(0, ...all.map(({ id }) => id)) + 1,
    customer: request.customer.id,
    country: request.country,
    is_default: 0,
    is_gift: false,
    ...fieldsOf(request),
  };
  // Checked before the push, so a refused address is not kept. The ids have to lead to an emirate
  // of the address's country.
  if (!addressRecord(address).emirate) return refuse(response, 422, incomplete);
  all.push(address);
  keepOneDefault(request, address);
  response.status(201);
  answer(response, addressRecord(address));
});

addresses.post('/user/address/update', (request, response) => {
  const address = ownAddress(request);
  if (!address) return refuse(response, 422, unknownAddress);
  Object.assign(address, fieldsOf(request));
  keepOneDefault(request, address);
  answer(response, addressRecord(address));
});

addresses.post('/user/address/delete', (request, response) => {
  const address = ownAddress(request);
  if (!address) return refuse(response, 422, unknownAddress);
  // Puts a new list in the world, so code that held on to the old one would still see the address.
  request.world.addresses = request.world.addresses.filter((entry) => entry !== address);
  answer(response, null);
});
