import type { UserRecord } from '../auth/records';
import { kindOf } from '../catalogue/departmentKinds';
import type { Department } from '../catalogue/records';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import type { Cart } from './records';

interface Order {
  customer?: UserRecord;
  department: Department;
  deliveredTo: DeliveryAddressType;
  /** Whether orders need a confirmed number. */
  isPhoneChecked: boolean;
}

/** The pages between the cart and the order. The first one whose condition holds is next. */
const road = [
  ['PickupPoints', ({ deliveredTo }: Order) => deliveredTo === DeliveryAddressType.PickupPoint],
  [
    'ConfirmPhoneNumber',
    ({ isPhoneChecked, customer }: Order) => isPhoneChecked && !customer?.is_verified,
  ],
  ['MissingUsername', ({ customer }: Order) => !!customer && !customer.first_name?.trim()],
  ['Gift', ({ department }: Order) => kindOf(department) === 'gift'],
  ['Checkout', () => true],
] as const;

export const _redirectUser = (order: Order) => road.find(([, isNext]) => isNext(order))![0];

interface MarketOrder extends Pick<Order, 'customer' | 'department'> {
  carts: readonly Cart[];
}

/** The market always asks for a confirmed number, and never for a name. */
const marketRoad = [
  ['ConfirmPhoneNumber', ({ customer }: MarketOrder) => !customer?.is_verified],
  // One cart that is delivered takes the others along.
  [
    'ReviewAndPayDarvo',
    ({ carts }: MarketOrder) => carts.every(({ checkout_directly }) => checkout_directly),
  ],
  ['DeliveryClinic', ({ department }: MarketOrder) => kindOf(department) === 'clinic'],
  ['DeliveryDarvo', () => true],
] as const;

export const _redirectUserDarvo = (order: MarketOrder) =>
  marketRoad.find(([, isNext]) => isNext(order))![0];
