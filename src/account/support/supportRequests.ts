import { ApiClient } from '../../core/requests/ApiClient';
import { anything, needed, record, text, type Read } from '../../core/requests/readers';
import { okOrCreated, request, type Done } from '../../core/requests/request';
import type { PickedPicture } from '../../platform/pictures';
import { postWithPicture } from '../postWithPicture';

export interface ContactMessage {
  /** Who writes; empty for guests. */
  name: string;
  mobile: string;
  email: string;
  msg: string;
  reason: string;
  picture?: PickedPicture;
}

export const addToContactUs = (
  { picture, ...message }: ContactMessage,
  ...[succeeded, failed]: Done
) =>
  request(
    postWithPicture('contact-us', message, picture),
    anything,
    succeeded,
    failed,
    okOrCreated,
  );

/** Where else the shop can be reached. */
export interface ContactInfo {
  'social.facebook'?: string;
  'social.instagram'?: string;
  'social.twitter'?: string;
  'social.snapchat'?: string;
  /** The number of its WhatsApp chat. */
  'contactus.free-call'?: string;
}
const ContactInfo = record<ContactInfo>({});

/** The server sends them beside the data of its answer, not in it. */
export const getContactUs = (...[succeeded, failed]: Done<ContactInfo>) =>
  request(
    ApiClient.get('contact-us-info'),
    anything,
    (body) => succeeded?.({ ...body, data: ContactInfo(body) }),
    failed,
    okOrCreated,
  );

const Terms: Read<string> = (sent) => needed(text)(record<{ content?: string }>({})(sent).content);

/** The terms as HTML. */
export const termsAndConditions = (...[succeeded, failed]: Done<string>) =>
  request(ApiClient.get('terms'), Terms, succeeded, failed, okOrCreated);
