import dayjs from 'dayjs';

import { strings } from '../core/localisation/Localization';
import type { Ad } from './records';

/** Guests own none. */
export const isOwnAd = ({ user }: Pick<Ad, 'user'>, customer?: { id?: number }) =>
  customer?.id !== undefined && customer.id === user?.id;

/** How long ago something was posted, in whole days. */
export function ageText(date?: string) {
  const days = dayjs().diff(date ?? null, 'day');
  const age = days > 0 ? `${days} ${strings('days')}` : strings('less than a day');
  return `${strings('Posted since')} ${age}`;
}

/** More than a thousand are counted in thousands. */
export const viewsText = (views = 0) =>
  views > 1000 ? `${Math.floor(views / 1000)}K` : String(views);
