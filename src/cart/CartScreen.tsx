import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { GuestPage } from '../auth/GuestPage';
import { refreshCustomer } from '../auth/session';
import { getCategories } from '../catalogue/catalogueRequests';
import { ItemList } from '../components/lists/ItemList';
import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/request';
import type { ScreenProps } from '../core/routes';
import { useAppDispatch, useAppSelector } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { defultStyles } from '../core/theme/Theme';
import { useAnswer } from '../core/useAnswer';
import { useTitle } from '../core/useTitle';
import { TabbySnippet } from '../platform/TabbySnippet';
import { CartDepartmentList } from './CartDepartmentList';
import { CartLine, CartTitle } from './CartLine';
import { _getTotalPrice, cartsIn, departmentsOf, tabsOf, tabToShow } from './cartRules';
import { follow, loadCarts, useCartOwner, useCarts } from './carts';
import { CompleteOrder } from './CompleteOrder';

/** The customer's carts, each of which is a shipment of its own. */
export function CartScreen(screen: ScreenProps<'CartScreen'>) {
  const owner = useCartOwner();
  useTitle(strings('Cart'));
  // For another customer, or in another country, the page begins anew.
  return owner ? <Carts key={owner} {...screen} /> : <GuestPage />;
}

function Carts({ navigation }: ScreenProps<'CartScreen'>) {
  const dispatch = useAppDispatch();
  const { carts, isLoaded, failure, isChanging, hasTabby } = useCarts();
  const departments = useAnswer(getCategories);
  const reRender = useAppSelector(({ cart }) => cart.reRender);
  const wantedTab = useAppSelector(({ session }) => session.cartDepartment?.id);

  useEffect(() => {
    // The checkout goes by what is known of the customer, if need be by what the phone keeps.
    follow(refreshCustomer().then(() => true));
    // The page asks for its carts like everybody who knows that they have changed.
    dispatch({ type: CartActionTypes.CART_RERENDER, status: true });
  }, [dispatch]);
  useEffect(() => {
    if (reRender) loadCarts();
  }, [reRender]);

  // Whoever comes back from elsewhere in the app finds everything, from a page of the cart its tab.
  useEffect(
    () =>
      navigation.getParent()?.addListener('blur', () => {
        dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT });
      }),
    [navigation, dispatch],
  );

  const whatFailed = failure ?? departments.failure;
  const retry = () => {
    if (failure) loadCarts();
    if (departments.failure) departments.reload();
  };

  // Without the list of departments the carts tell which there are.
  const tabs = tabsOf(departments.data ?? departmentsOf(carts));
  const tab = tabToShow(tabs, wantedTab, carts);
  const shown = cartsIn(tab, carts);
  const total = _getTotalPrice(shown);
  const rows = shown.flatMap((cart, index) => [
    <CartTitle key={`cart ${cart.id}`} cart={cart} number={index + 1} />,
    ...cart.details.map((line) => (
      <CartLine key={line.id} line={line} isLast={line === cart.details.at(-1)} />
    )),
  ]);

  const isWaiting = !isLoaded || !departments.data;
  if (isWaiting && !whatFailed) {
    return (
      <View style={defultStyles.containerNew}>
        <Loader animationLoader closeOpacity />
      </View>
    );
  }

  const header = (
    <>
      {whatFailed && <LoadFailed text={errorText(whatFailed)} onRetry={retry} />}
      {hasTabby && total !== undefined && <TabbySnippet price={total.toFixed(2)} />}
      {carts.length > 0 && (
        <CartDepartmentList
          data={tabs}
          choosenCard={tab}
          allCart={carts}
          onChooseCard={(data) =>
            dispatch({ type: SessionActionTypes.UPDATE_CART_DEPARTMENT, data })
          }
        />
      )}
    </>
  );

  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        items={rows}
        renderItem={({ item }) => item}
        keyOf={({ key }) => key!}
        header={carts.length || whatFailed ? header : undefined}
        showNoData={!whatFailed}
        onPull={loadCarts}
        mainViewStyle={styles.list}
      />
      {isLoaded && !failure && shown.length > 0 && (
        <CompleteOrder key={tab.id} tab={tab} total={total} isChanging={isChanging} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
