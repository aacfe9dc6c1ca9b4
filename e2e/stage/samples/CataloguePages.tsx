/*
 * Gives catalogue pages a navigator to live in, so that each can be opened directly. The function
 * opened returns a component whose stack registers the same set of pages whichever one it starts
 * with, and initialParams stand in for what a previous page would have passed. The market page
 * takes one more step: the app type is switched first, and its stack is mounted only afterwards.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';

import { CartFilter } from '../../../src/catalogue/CartFilter';
import { DepartmentsList as DepartmentsPage } from '../../../src/catalogue/DepartmentsList';
import { Restaurants as RestaurantsPage } from '../../../src/catalogue/Restaurants';
import { YoutubeView } from '../../../src/catalogue/YoutubeView';
import { AppType, useIsMarket } from '../../../src/core/AppType';
import { setAppType } from '../../../src/core/section';
import { GeneralProducts as GeneralProductsPage } from '../../../src/edition/catalogue/GeneralProducts';
import { ProductListDarvo } from '../../../src/edition/catalogue/ProductListDarvo';
import { StackHeader } from '../../../src/navigation/StackHeader';

const Stack = createNativeStackNavigator<{
  DepartmentsList: undefined;
  Restaurants: { departmentName: string };
  CartFilter: undefined;
  /**
   * A full address, built below from window.location.origin, so this sample needs a browser.
   */
  YoutubeView: { video: string };
  GeneralProducts: { departmentId: number };
  ProductListDarvo: undefined;
}>();

/** A stack that opens with one of the pages to which nothing in the app leads. */
const opened =
  (page: 'DepartmentsList' | 'Restaurants' | 'YoutubeView' | 'GeneralProducts') => () => (
    <Stack.Navigator
      initialRouteName={page}
      screenOptions={{ title: '', header: (header) => <StackHeader look="plain" {...header} /> }}
    >
      <Stack.Screen
        name="DepartmentsList"
        component={DepartmentsPage as never}
        options={{ headerShown: false }}
      />
      <Stack.Screen
        name="Restaurants"
        component={RestaurantsPage as never}
        initialParams={{ departmentName: 'المطاعم' }}
      />
      <Stack.Screen name="CartFilter" component={CartFilter as never} />
      <Stack.Screen
        name="YoutubeView"
        component={YoutubeView as never}
        initialParams={{ video: `${window.location.origin}/m-videos/watch?v=lamb` }}
      />
      <Stack.Screen
        name="GeneralProducts"
        component={GeneralProductsPage as never}
        initialParams={{ departmentId: 4 }}
      />
      <Stack.Screen name="ProductListDarvo" component={ProductListDarvo as never} />
    </Stack.Navigator>
  );

/**
 * Each call to opened runs once, while the module loads. Calling it during a render would hand
 * React a new component type every time, which would remount the stack and lose its history.
 */
export const DepartmentsList = opened('DepartmentsList');
export const Restaurants = opened('Restaurants');
export const Video = opened('YoutubeView');

const MarketProducts = opened('GeneralProducts');
export function GeneralProducts() {
  // Effects run after the first render, so that render may still see another app type; the
  // component then returns false, which draws nothing.
  useEffect(() => setAppType(AppType.MARKET), []);
  // Not before: the market has products of its own.
  return useIsMarket() && <MarketProducts />;
}
