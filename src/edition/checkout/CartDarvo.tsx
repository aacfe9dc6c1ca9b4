/*
 * Shows the carts of a signed-in customer by departments, and a guest page to others. The cart
 * page hook holds the shared state: the tab, the carts under it, their total and what failed. The
 * page turns this into a title with the sum, tabs, lines and the bar for ordering. Each line reads
 * and changes its own quantity through the cart module, not through callbacks of the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCustomer } from '../../auth/customer';
import { GuestPage } from '../../auth/GuestPage';
import { getVoucherData } from '../../cart/cartRequests';
import { changeQuantity, loadCarts, useQuantity } from '../../cart/carts';
import type { CartItem } from '../../cart/records';
import { useCartPage } from '../../cart/useCartPage';
import { useDistinction } from '../../cart/useChoiceTexts';
import { BackTitle } from '../../components/headers/BackTitle';
import { ItemList } from '../../components/lists/ItemList';
import { Loader } from '../../components/lists/Loader';
import { LoadFailed } from '../../components/lists/LoadFailed';
import { useGround } from '../../components/useGround';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { errorText } from '../../core/requests/request';
import { useOriginKey } from '../../core/requests/server';
import { useAnswer } from '../../core/requests/useAnswer';
import { useOnReturn } from '../../core/routing/useOnReturn';
import { usePrice, useTotalPrice } from '../../core/usePrice';
import { useFavourite } from '../../product/useFavourite';
import { CartDepartmentListDarvo } from './CartDepartmentListDarvo';
import { CompleteOrderDarvo } from './CompleteOrderDarvo';
import { EmptyCart } from './EmptyCart';
import { ItemOnCart } from './ItemOnCart';
import { PointsProgressDarvo } from './PointsProgressDarvo';

/** What the customer wants to buy in the market, by departments. */
export function CartDarvo() {
  const isSignedIn = !!useCustomer();
  const origin = useOriginKey();
  // For another customer, or on another server, the page begins anew.
  return isSignedIn ? <Carts key={origin} /> : <Guests />;
}

/**
 * A component of its own, so that its header hook runs only for guests and the cart hooks only for
 * customers.
 */
function Guests() {
  useHeader(strings('Cart'));
  return <GuestPage />;
}

/** It leads back from the menu tab too, where the cart is the only page and the tab's button no way out. */
function useHeader(title: string) {
  const navigation = useNavigation();
  // A layout effect sets the header before the screen is painted, so no other title flashes up.
  // The title is a dependency because it carries the sum, which changes with the cart.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: ({ tintColor }: { tintColor?: string }) => (
        <BackTitle title={title} color={tintColor} onPress={navigation.goBack} />
      ),
    });
  }, [navigation, title]);
}

/**
 * Every hook is called above the early return for waiting, as React needs the same hooks on each
 * render.
 */
function Carts() {
  const page = useCartPage();
  const { carts, tabs, tab, shown, total, whatFailed } = page;
  const ground = useGround();
  const price = usePrice();
  const totalPrice = useTotalPrice();
  // Without carts the sum is the price of 0. With carts, a total that is undefined or 0 stays
  // falsy, and the title is then "Cart" with no brackets.
  const sum = shown.length ? total && totalPrice(total) : price(0);
  useHeader(joinParts([strings('Cart'), !page.isWaiting && sum && `(${sum})`], ' '));

  if (page.isWaiting) {
    return (
      <View style={ground}>
        <Loader animationLoader closeOpacity />
      </View>
    );
  }

  // The lines of all carts under the tab form one list. Each line also gets the whole list,
  // against which its choices are told apart from those of similar lines.
  const lines = shown.flatMap(({ details }) => details);
  const rows = lines.map((line) => <Line key={line.id} line={line} lines={lines} />);
  // Stands at the top of the list if there are no tabs. With tabs it takes the place of the order
  // bar below, and only when that bar is not shown.
  const failed = whatFailed && <LoadFailed text={errorText(whatFailed)} onRetry={page.retry} />;
  const tabBar = carts.length > 0 && (
    <CartDepartmentListDarvo
      data={tabs}
      choosenCard={tab}
      allCart={carts}
      onChooseCard={page.chooseTab}
    />
  );

  // The notice of an empty cart needs both no rows and no failure, so a failed load does not pass
  // for an empty cart. An undefined total keeps the order bar, while a total of 0 removes it. Its
  // key makes the bar start afresh on another tab.
  return (
    <View style={ground}>
      <ItemList
        items={rows.length || failed ? rows : [<EmptyCart key="empty" />]}
        renderItem={({ item }) => item}
        keyOf={({ key }) => key!}
        header={tabBar || failed}
        // What comes late stands below the lines: else they would move under the finger.
        footer={total ? <Voucher departmentId={tab.id} total={total} /> : undefined}
        showNoData={false}
        onPull={loadCarts}
        mainViewStyle={styles.list}
      />
      {page.canOrder && total !== 0 ? (
        <CompleteOrderDarvo key={tab.id} tab={tab} total={total} isChanging={page.isChanging} />
      ) : (
        tabBar && failed
      )}
    </View>
  );
}

/** A line that can be changed, and leaves without a question. */
function Line({ line, lines }: { line: CartItem; lines: readonly CartItem[] }) {
  // The line's own shop counts first, and the product's shop steps in where the line has none.
  const { id, product, shop = product.shop } = line;
  const { quantity, isLeaving } = useQuantity(line);
  const [liked, like] = useFavourite(product);
  const { name, weight } = product.sub_product ?? {};

  // Deleting is a change of the quantity to 0, so it takes the same way as the counter.
  return (
    <ItemOnCart
      productName={product.name}
      companyName={shop?.name || strings('from kalvora')}
      productSize={name || weight}
      choices={useDistinction(line, lines)}
      imageUri={product.image}
      price={product.price}
      orderCounter={quantity}
      startCounter={product.quantity_settings?.min}
      gifts={product.gifts}
      liked={liked}
      isInDeletingProcess={isLeaving}
      onChangeCount={(count) => changeQuantity(id, count)}
      onLike={like}
      onDelete={() => changeQuantity(id, 0)}
      style={styles.line}
    />
  );
}

/** What is missing until this order earns a voucher. */
function Voucher({ departmentId, total }: { departmentId: number; total: number }) {
  // Asks for the voucher by department and again on each return to the page; until there is an
  // answer it draws nothing.
  const price = usePrice();
  const { data, reload } = useAnswer(getVoucherData, departmentId);
  // An order counts from when it is delivered.
  useOnReturn(reload);
  if (!data) return null;

  // With an order_total of 500, a user_total of 300 and a cart of 80, 120 is still missing. A cart
  // of 250 would give -50, which is held at 0. A voucher_amount that is 0 or missing gives way to
  // the percentage.
  const { order_total = 0, user_total = 0, voucher_amount, voucher_percentage = 0 } = data;
  return (
    <PointsProgressDarvo
      addProductsWithPrice={strings('AddMoreProductsWorth')}
      addPrice={price(Math.max(0, order_total - user_total - total))}
      getCouponText={strings('toGetVoucherMessage')}
      gettenPoints={voucher_amount ? price(voucher_amount) : `${voucher_percentage}%`}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  line: { marginHorizontal: 16, marginBottom: 12 },
});
