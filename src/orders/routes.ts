declare module 'react-native-actions-sheet' {
  interface Sheets {
    /** Answers with the stars. */
    'rate-order-sheet': { payload: { orderId: number | string }; returnValue: number };
  }
}

export {};
