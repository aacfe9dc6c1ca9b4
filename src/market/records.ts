import { SubCategory } from '../catalogue/records';
import type { Unit } from '../components/fields/CustomInputMarket';
import {
  amount,
  flag,
  id,
  list,
  maybe,
  number,
  price,
  record,
  text,
  webAddress,
  type Read,
} from '../core/requests/readers';
import { Emirate, Region } from '../location/records';

/** Why an ad is removed. */
export interface CancelReason {
  id: number;
  reason: string;
}
export const CancelReason = record<CancelReason>({ id, reason: text });

/** One of those that a field offers. */
export interface FieldChoice {
  id: number;
  name?: string;
  image?: string;
}
const FieldChoice = record<FieldChoice>({ id });

/** What is asked of whoever posts an ad of a category, and what its ads can be found by. */
export interface AdField {
  id: number;
  name?: string;
  /** "select", "counter", "number" or "file"; anything else is a free text. */
  type?: string;
  is_required: boolean;
  /** Those that a "select" offers. */
  values: FieldChoice[];
  unit?: string;
  /** From which one is chosen. */
  units: Unit[];
  icon?: string;
}
export const AdField = record<AdField>({
  id,
  is_required: flag,
  values: list(FieldChoice),
  units: list(record<Unit>({ id, name: text })),
});

/** What an ad says about one field of its category. */
export interface AdFieldValue {
  field: AdField;
  /** A number as well; the address of the picture for a "file". */
  value?: string;
}
const AdFieldValue = record<AdFieldValue>({ field: AdField });

/** Who has posted an ad, or written about it. */
export interface Poster {
  id?: number;
  first_name?: string;
  last_name?: string;
  image?: string;
}
const Poster = record<Poster>({ id: number });

export interface AdComment {
  id: number;
  user?: Poster;
  created_at?: string;
  review?: string;
  /** They have none of their own. */
  replies: AdComment[];
}
export const AdComment: Read<AdComment> = record<AdComment>({
  id,
  user: maybe(Poster),
  replies: (sent) => list(AdComment)(sent),
});

/** An animal, or whatever else customers sell to each other. */
export interface Ad {
  id: number;
  name?: string;
  price?: number | string;
  /** The name that its place was given. */
  store_name?: string;
  description?: string;
  /** The main one first. */
  images: string[];
  fields: AdFieldValue[];
  video?: string;
  lat?: number | string;
  lng?: number | string;
  /** The records, despite their names. */
  emirate_id?: Emirate;
  region_id?: Region;
  category?: SubCategory;
  sub_category?: SubCategory;
  user?: Poster;
  created_at?: string;
  /** "pending", "sold" or "canceled"; anything else is published. */
  status?: string;
  /** Featured. */
  is_special: boolean;
  sold_by_kalvora: boolean;
  /** Without the calling code. */
  mobile?: string;
  mobile_calling_code?: string;
  /** Letters, such as "AE". */
  mobile_country_code?: string;
  mobile_is_verifed: boolean;
  whatsapp?: string;
  whatsapp_calling_code?: string;
  whatsapp_country_code?: string;
  whatsapp_is_verifed: boolean;
  /** Unknown is no yes, nor a no. */
  allow_chat?: boolean;
  /** The customer's own conversation about it. */
  chat_room_id?: number;
  reviews: AdComment[];
  related_ads: Ad[];
  in_favourite: boolean;
  views?: number;
}
export const Ad: Read<Ad> = record<Ad>({
  id,
  price,
  images: list(webAddress),
  fields: list(AdFieldValue),
  lat: amount,
  lng: amount,
  emirate_id: maybe(Emirate),
  region_id: maybe(Region),
  category: maybe(SubCategory),
  sub_category: maybe(SubCategory),
  user: maybe(Poster),
  is_special: flag,
  sold_by_kalvora: flag,
  mobile_is_verifed: flag,
  whatsapp_is_verifed: flag,
  allow_chat: maybe(flag),
  chat_room_id: number,
  reviews: list(AdComment),
  related_ads: (sent) => list(Ad)(sent),
  in_favourite: flag,
  views: number,
});

export interface ChatMessage {
  message?: string;
  created_at?: string;
  /** "sending" for the customer's own, "receiving" for those of the other one. */
  type?: string;
}
export const ChatMessage = record<ChatMessage>({});

/** A conversation about an ad. */
export interface ChatThread {
  id: number;
  ad: Ad;
  /** Who has asked, so never the owner of the ad. */
  sender?: Poster;
  last_message?: ChatMessage;
}
export const ChatThread = record<ChatThread>({
  id,
  ad: Ad,
  sender: maybe(Poster),
  last_message: maybe(ChatMessage),
});
