import { useNavigation } from '@react-navigation/native';

import { tabWith } from '../cart/cartRules';
import { idOf } from '../catalogue/departmentKinds';
import { pages } from '../core/routing/pages';
import type { Navigation } from '../core/routing/routes';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { ProductChoices } from './choices';
import type { FullProduct } from './fullProduct';

/** Where the page of a product leads once it is in the cart. */
export function useWaysOn(product: FullProduct, choices: ProductChoices, isThirtyMin: boolean) {
  const navigation = useNavigation<Navigation>();

  const moveToCartScreen = () => {
    const id = cartDepartment(product, choices, isThirtyMin);
    const data = id ? tabWith({ id }) : undefined;
    dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT, data });
    navigation.navigate(...pages().cart());
  };

  const moveToHomeScreen = () => {
    // Links open the page above the tabs.
    const isLinked = navigation.getState().routeNames.includes('TabNavigation');
    if (isLinked) navigation.navigate(...pages().home());
    else navigation.popToTop();
  };

  return { moveToCartScreen, moveToHomeScreen };
}

/** The one under which the cart shows the product. */
function cartDepartment(
  { department }: FullProduct,
  { isGift }: ProductChoices,
  isThirtyMin: boolean,
) {
  if (isGift) return idOf('gift');
  return isThirtyMin ? idOf('thirtyMinutes') : department?.id;
}
