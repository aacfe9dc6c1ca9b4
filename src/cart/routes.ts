/*
 * Adds the cart's sheets and screens to the types of the sheet library and of React Navigation, so
 * that a wrong payload doesn't compile.
 */
import type { Named } from '../catalogue/records';
import type { DeliveryPoint } from './records';

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'delivery-points': {
      payload: object | undefined;
      /**
       * The point may be missing, so whoever opens the sheet has to allow for that.
       */
      returnValue: { selectedPoint?: DeliveryPoint };
    };
    'date-time-picker': { payload: { cartId: number; shop?: Named }; returnValue: undefined };
    'slaughter-day-picker': { payload: { cartId: number }; returnValue: undefined };
  }
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Both open on the tab of `session.cartDepartment`. */
      CartScreen: undefined;
      CartDarvo: undefined;
    }
  }
}
