/*
 * Shows guests a page of their own and customers their carts. useCartPage brings the carts, the
 * tabs, the total and the state of loading; Carts turns them into rows for one flat list, with the
 * tabs above and the order part below. Pulling the list loads the carts again, and a failed load
 * offers a retry.
 */
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../auth/customer';
import { GuestPage } from '../auth/GuestPage';
import { ItemList } from '../components/lists/ItemList';
import { Loader } from '../components/lists/Loader';
import { LoadFailed } from '../components/lists/LoadFailed';
import { strings } from '../core/localisation/Localization';
import { errorText } from '../core/requests/request';
import { useOriginKey } from '../core/requests/server';
import { useTitle } from '../core/routing/useTitle';
import { defultStyles } from '../core/theme/Theme';
import { TabbySnippet } from '../platform/TabbySnippet';
import { CartDepartmentList } from './CartDepartmentList';
import { CartLine, CartTitle } from './CartLine';
import { loadCarts } from './carts';
import { CompleteOrder } from './CompleteOrder';
import { useCartPage } from './useCartPage';

/** The customer's carts, each of which is a shipment of its own. */
export function CartScreen() {
  const isSignedIn = !!useCustomer();
  const origin = useOriginKey();
  useTitle(strings('Cart'));
  // For another customer, or on another server, the page begins anew.
  return isSignedIn ? <Carts key={origin} /> : <GuestPage />;
}

function Carts() {
  const page = useCartPage();
  const { carts, tabs, tab, shown, total, whatFailed } = page;

  if (page.isWaiting) {
    return (
      <View style={defultStyles.containerNew}>
        <Loader animationLoader closeOpacity />
      </View>
    );
  }

  // The rows are elements, and their keys serve as the keys of the list. The word cart keeps a
  // cart of id 7 apart from a line of id 7. Numbers count the shown carts from 1, so a shipment's
  // number can differ from tab to tab.
  const rows = shown.flatMap((cart, index) => [
    <CartTitle key={`cart ${cart.id}`} cart={cart} number={index + 1} />,
    ...cart.details.map((line) => <CartLine key={line.id} line={line} lines={cart.details} />),
  ]);
  const failed = whatFailed && <LoadFailed text={errorText(whatFailed)} onRetry={page.retry} />;
  // All carts count here, not the shown ones, so the tabs stay when the chosen one is empty.
  const tabBar = carts.length > 0 && (
    <CartDepartmentList
      data={tabs}
      choosenCard={tab}
      allCart={carts}
      onChooseCard={page.chooseTab}
    />
  );

  // Without carts a failure takes the place of the tabs. CompleteOrder has the tab's id as its
  // key, so its state begins anew with each tab.
  return (
    <View style={defultStyles.containerNew}>
      <ItemList
        items={rows}
        renderItem={({ item }) => item}
        keyOf={({ key }) => key!}
        header={tabBar || failed}
        // What comes and goes stands below the lines: else they would move under the finger.
        footer={page.hasTabby && total !== undefined ? <TabbySnippet price={total} /> : undefined}
        showNoData={!whatFailed}
        onPull={loadCarts}
        mainViewStyle={styles.list}
      />
      {page.canOrder ? (
        <CompleteOrder key={tab.id} tab={tab} total={total} isChanging={page.isChanging} />
      ) : (
        tabBar && failed
      )}
    </View>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
