/*
 * Adds the catalogue's pages and their params to React Navigation's global types, so that navigate
 * calls are checked against them. The import makes this a module, which is why declare global is
 * needed.
 */
import type { Department, MainProductEntry, Shop } from './records';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      DepartmentsList: { department?: Department } | undefined;
      Departments: { department: Department };
      ProductList: {
        departmentId?: number;
        subCategoryId?: number;
        mainProductId?: number;
        search?: string;
      };
      MainProduct: { departmentId: number; mainProduct: MainProductEntry };
      RestaurantPage: { restaurant: Shop; is_thirty_min?: 0 | 1 };
      CategoryPage: { department: Department; is_thirty_min?: 0 | 1 };
      /**
       * Only the id is certain; a reader must cope without shop and rating.
       */
      Rates: { shopId: number; shop?: Shop; rating?: number };
      YoutubeView: { video?: string };
      CartFilter: undefined;
    }
  }
}

declare module 'react-native-actions-sheet' {
  interface Sheets {
    'departments-list': { payload: Department[]; returnValue: { deparment: Department } };
  }
}
