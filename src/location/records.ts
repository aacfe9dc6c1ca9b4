import {
  amount,
  flag,
  id,
  list,
  maybe,
  number,
  record,
  textOrNone,
} from '../core/requests/readers';

export interface Country {
  /** Chooses the server and the calling code; 0 is the United Arab Emirates. */
  id: number;
  /** In Arabic. */
  name: string;
  name_en?: string;
  flag?: string;
  /** The middle of its map. */
  lat?: number | string;
  lng?: number | string;
  img?: string;
}
export const Country = record<Country>({ id, name: textOrNone, lat: amount, lng: amount });

/** The branch that serves an area. */
export interface Branch {
  id?: number;
  name?: string;
}
export const Branch = record<Branch>({ id: number });

export interface Emirate {
  id: number;
  name: string;
  img?: string;
  /** Only in the list that is asked for with branches. */
  branches?: Branch[];
}
export const Emirate = record<Emirate>({
  id,
  name: textOrNone,
  branches: maybe(list(Branch)),
});

/** An area inside an emirate. */
export interface Region {
  id: number;
  name: string;
  img?: string;
}
export const Region = record<Region>({ id, name: textOrNone });

/** A saved delivery address. */
export interface Address {
  id: number;
  /** As the customer calls it. */
  name?: string;
  /** The text of its place on the map. */
  address?: string;
  street_name?: string;
  building_number?: string;
  apartment_num?: string;
  lat?: number | string;
  lng?: number | string;
  region?: Region;
  emirate?: Emirate;
  branch?: Branch;
  mobile?: string;
  country_code?: string;
  /** Directions for the driver. */
  notes?: string;
  /** "Home", "Work" or a word of the customer's own. */
  address_type?: string;
  is_default?: boolean;
  is_gift?: boolean;
  receiver_name?: string;
}
export const Address = record<Address>({
  id,
  lat: amount,
  lng: amount,
  region: maybe(Region),
  emirate: maybe(Emirate),
  branch: maybe(Branch),
  is_default: flag,
  is_gift: flag,
});

/** What the server knows of a point on the map, from the country down to the area. */
export interface GeolocationReply {
  /** Whether the point is served. */
  available: boolean;
  country?: string;
  emirate?: Emirate;
  region?: Region;
  /** The areas to choose from when it names none itself. */
  regions: Region[];
}
export const GeolocationReply = record<GeolocationReply>({
  available: flag,
  emirate: maybe(Emirate),
  region: maybe(Region),
  regions: list(Region),
});
