/*
 * Joins the choices on a product page to the request that adds them to the cart and to what
 * follows it. A press passes the sign-in gate, then the check for missing choices, and only then
 * sends the request; its success callback opens the dialog, plays the sound and reloads the carts.
 * The caller has to draw the returned `dialogs`, because the sign-in prompt and the dialog for an
 * added product both live there. The two ways out of that dialog pick their target from the
 * navigation state at the moment of the press.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { loadCarts } from '../cart/carts';
import { idOf } from '../catalogue/departmentKinds';
import { strings } from '../core/localisation/Localization';
import { pages } from '../core/pages';
import type { Navigation } from '../core/routes';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { useBusy } from '../core/useBusy';
import { showAlert } from '../platform/showAlert';
import { useAddedSound } from '../platform/useAddedSound';
import { AddtoCart } from './AddtoCart';
import {
  calculateTotalPrice,
  cartAddRequest,
  missingChoices,
  type ProductChoices,
} from './choices';
import type { FullProduct } from './fullProduct';
import { addProductToCard } from './productRequests';

/** Puts a product into the cart as it is chosen, and leads on from there. */
export function useAddToCart(product: FullProduct, choices: ProductChoices, isThirtyMin: boolean) {
  const navigation = useNavigation<Navigation>();
  const { loginPrompt, whenSignedIn } = useLoginPrompt();
  const playAdded = useAddedSound();
  const [isAdded, setIsAdded] = useState(false);
  const [isMissingShown, setIsMissingShown] = useState(false);

  // The calculated price is for one piece, and the quantity is applied here: a price of 20 with a
  // quantity of 3 gives 60, for the caller and the dialog alike.
  const total = calculateTotalPrice(product, choices) * choices.quantity;

  const [add, isAdding] = useBusy(() =>
    addProductToCard(cartAddRequest(product, choices, isThirtyMin), () => {
      // It would open over whatever the customer has turned to.
      setIsAdded(navigation.isFocused());
      playAdded();
      loadCarts();
    }),
  );

  const addProductToCardAction = whenSignedIn(() => {
    const missing = missingChoices(product, choices);
    // Set on every press that gets past the gate, so the mark goes away again once nothing is
    // missing.
    setIsMissingShown(missing.length > 0);
    if (!missing.length) return add();
    const lines = [strings('You need to select:'), ...missing.map((name) => `- ${name}`)];
    showAlert('', lines.join('\n'), strings('Cancel'));
  });

  const moveToCartScreen = () => {
    const id = cartDepartment(product, choices, isThirtyMin);
    // Dispatched before the navigation, so the department is on its way before the cart opens.
    // Without an id the action carries no data, rather than an object with an undefined id.
    dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT, data: id ? { id } : undefined });
    if (isBeforeTabs(navigation)) navigation.navigate('DrawerNavigation');
    else navigation.navigate(...pages().cart());
  };

  const moveToHomeScreen = () => {
    // The order counts: `isBeforeTabs` is true only where `isLinked` is too, so testing `isLinked`
    // first would leave the drawer branch unreachable.
    if (isBeforeTabs(navigation)) navigation.navigate('DrawerNavigation');
    else if (isLinked(navigation)) navigation.navigate('TabNavigation');
    else navigation.popToTop();
  };

  const dialogs = (
    <>
      <AddtoCart
        showCountryList={isAdded}
        name={product.name}
        price={total}
        moveToHomeScreen={moveToHomeScreen}
        moveToCartScreen={moveToCartScreen}
        onPressClose={() => setIsAdded(false)}
      />
      {loginPrompt}
    </>
  );
  return { total, addProductToCardAction, isAdding, isMissingShown, dialogs };
}

/** Links open the page above the tabs. */
const isLinked = (navigation: Navigation) =>
  navigation.getState().routeNames.includes('TabNavigation');

/** A new customer may follow a link before there are tabs; the address check leads to them. */
const isBeforeTabs = (navigation: Navigation) =>
  isLinked(navigation) &&
  !navigation.getState().routes.some(({ name }) => name === 'TabNavigation');

/** The one under which the cart shows the product. */
function cartDepartment(
  { department }: FullProduct,
  { isGift }: ProductChoices,
  isThirtyMin: boolean,
) {
  // A gift wins over the thirty-minute delivery when both are set. An ordinary product without a
  // department gives undefined.
  if (isGift) return idOf('gift');
  return isThirtyMin ? idOf('thirtyMinutes') : department?.id;
}
