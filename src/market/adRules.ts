import dayjs from 'dayjs';

import type { AdNumber } from '../auth/routes';
import { strings } from '../core/localisation/Localization';
import { phoneLink } from '../platform/phoneLink';
import type { Ad } from './records';

/** Guests own none. */
export const isOwnAd = ({ user }: Pick<Ad, 'user'>, customer?: { id?: number }) =>
  customer?.id !== undefined && customer.id === user?.id;

/** A sold or removed ad is offered to nobody any more. */
export const isOver = (status?: string) => status === 'sold' || status === 'canceled';

/** How long ago something was, in whole days. */
export function daysText(date?: string) {
  const days = dayjs().diff(date ?? null, 'day');
  return days > 0 ? `${days} ${strings('days')}` : strings('less than a day');
}

export const ageText = (date?: string) => `${strings('Posted since')} ${daysText(date)}`;

/** More than a thousand are counted in thousands. */
export const viewsText = (views = 0) =>
  views > 1000 ? `${Math.floor(views / 1000)}K` : String(views);

/** What its owner reads about the state of an ad, as long as it is offered. */
export const stateText = (status?: string) =>
  isOver(status) ? '' : strings(status === 'pending' ? 'Waiting for ad approval' : 'published');

const callLink = (number?: string, callingCode = '') =>
  number && phoneLink(`+${callingCode}${number}`);

/** What opens a call or a message to the owner of an ad, if it has a number for that. */
export const contactLinks = (ad: Ad) => ({
  call: callLink(ad.mobile, ad.mobile_calling_code),
  whatsApp: callLink(ad.whatsapp, ad.whatsapp_calling_code)?.replace(
    'tel:',
    'whatsapp://send?phone=',
  ),
});

const unverified = (
  isVerified: boolean,
  mobile?: string,
  callingCode = '',
  countryCode = '',
): AdNumber | undefined =>
  !isVerified && mobile
    ? { mobile, callingCode: [callingCode], countryCode: [countryCode] }
    : undefined;

/** Those that its owner has yet to confirm. */
export const unverifiedNumbers = (ad: Ad) => ({
  phone: unverified(
    ad.mobile_is_verifed,
    ad.mobile,
    ad.mobile_calling_code,
    ad.mobile_country_code,
  ),
  whatsApp: unverified(
    ad.whatsapp_is_verifed,
    ad.whatsapp,
    ad.whatsapp_calling_code,
    ad.whatsapp_country_code,
  ),
});
