import type { UserRecord } from '../auth/records';
import type { Cart } from '../cart/records';
import type { Department } from '../catalogue/records';

/** What the cart hands on to whatever comes before the order. */
export interface CheckoutParams {
  seletctedDepartmentcartItems: Cart[];
  department: Department;
  profileData?: UserRecord;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PickupPoints: CheckoutParams;
      Gift: CheckoutParams;
      Checkout: CheckoutParams;
    }
  }
}
