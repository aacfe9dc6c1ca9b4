declare module 'react-native-actions-sheet' {
  interface Sheets {
    'added-to-cart': { payload: object | undefined; returnValue: 1 | 2 | 3 };
  }
}

export {};
