import type { Driver, Order, OrderAddress, OrderTime } from './records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      MyOrders: undefined;
      CollectionOrders: { orders: Order[] };
      OrderDetails: { orderId: number | string };
      MyOrdersDarvo: undefined;
      CollectionOrdersDarvo: { orders: Order[] };
      OrderDetailsDarvo: { orderId: number | string };
      Reservations: undefined;
      /** `uri` is the address of the receipt. */
      OrderInvoice: { uri: string; orderId: number | string };
      TrackingOrderMap: {
        orderId: number;
        address?: OrderAddress;
        driver?: Driver;
        time?: OrderTime;
        /** The id of the present step. */
        statusId?: number;
      };
      /** Of an order that arrives within 30 minutes. */
      MinutesOrderDetails: { orderId: number };
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    /** Answers with the stars. */
    'rate-order-sheet': { payload: { orderId: number | string }; returnValue: number };
  }
}
