import type { Department } from './records';

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'departments-list': { payload: Department[]; returnValue: { deparment: Department } };
  }
}
