import { AppConstants } from '../core/AppConstants';
import { currentServer } from '../core/requests/server';
import type { Department } from './records';

// Some departments have rules of their own, in the cart, at the checkout or on the pages of their
// products. An id tells which one it is only together with the server.
const special = {
  meat: {
    sacrifice: AppConstants.OdhyaDepartmentId,
    donation: AppConstants.donationDepartmentId,
    feast: 157,
    gift: AppConstants.GiftDepartmentId,
    thirtyMinutes: AppConstants.ThirtyMinutesDepartmentId,
  },
  market: {
    ads: AppConstants.DarvoAdsDepartmentId,
    clinic: AppConstants.DarvoClinicDepartmentId,
    gift: AppConstants.DarvoGiftDepartmentId,
  },
};

export type DepartmentKind = keyof typeof special.meat | keyof typeof special.market;

const inForce = (): Partial<Record<DepartmentKind, number>> => special[currentServer().kind];

/** Which of the departments with rules of their own it is, if any. */
export const kindOf = (department?: { id?: number }) =>
  (Object.keys(inForce()) as DepartmentKind[]).find((kind) => idOf(kind) === department?.id);

/** What the market offers there, when a banner names no more than an id. */
export function typeOf(id: number): Department['type'] {
  if (currentServer().kind !== 'market') return undefined;
  const kind = kindOf({ id });
  if (kind === 'ads') return 'ads';
  return kind === 'clinic' ? 'clinics' : 'products';
}

export const idOf = (kind: DepartmentKind) => inForce()[kind];
