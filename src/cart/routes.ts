import type { DeliveryPoint } from '../checkout/records';

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'delivery-points': {
      payload: object | undefined;
      returnValue: { selectedPoint?: DeliveryPoint };
    };
    'date-time-picker': { payload: { cartId: number; shop: unknown }; returnValue: undefined };
    'slaughter-day-picker': { payload: { cartId: number; shopId: number }; returnValue: undefined };
  }
}
