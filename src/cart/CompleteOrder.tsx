import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { Department } from '../catalogue/records';
import { PrimaryButton } from '../components/buttons/PrimaryButton';
import { SuccessModal } from '../components/modals/SuccessModal';
import { Text } from '../components/Text';
import { openCheckout } from '../checkout/openCheckout';
import { AppConstants } from '../core/AppConstants';
import { AppSettings } from '../core/AppSettings';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import type { Navigation } from '../core/routes';
import { store } from '../core/store/appStore';
import { CartActionTypes } from '../core/store/CartActionTypes';
import { DeliveryAddressType } from '../core/store/DeliveryAddressType';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { useBusy } from '../core/useBusy';
import { usePrice, useTotalPrice } from '../core/usePrice';
import { AddressTypePopup } from './AddressTypePopup';
import { _checkMinimum, cartsIn, sellerOf } from './cartRules';
import { cartsSettled, clearCart, currentCarts } from './carts';
import { _redirectUser } from './checkoutRoad';
import type { Cart } from './records';

interface CompleteOrderProps {
  tab: Department;
  total?: number;
  /** The total is not known at the moment. */
  isChanging: boolean;
}

/** What the carts of a tab come to, and the way from there to the checkout. */
export function CompleteOrder({ tab, total, isChanging }: CompleteOrderProps) {
  const navigation = useNavigation<Navigation>();
  const totalPrice = useTotalPrice();
  const [tooSmall, setTooSmall] = useState<Cart>();
  const [isAskingWhere, setIsAskingWhere] = useState(false);
  const isSacrifice = tab.id === AppConstants.OdhyaDepartmentId;

  const goOn = (deliveredTo: DeliveryAddressType) => {
    setIsAskingWhere(false);
    store.dispatch({ type: CartActionTypes.SET_DELIVERY_ADDRESS_TYPE, data: deliveredTo });
    const customer = store.getState().session.user.user;
    const page = _redirectUser({
      customer,
      department: tab,
      deliveredTo,
      isPhoneChecked: isSacrifice || AppSettings.getAllowOTP(),
    });
    const params = {
      seletctedDepartmentcartItems: cartsIn(tab, currentCarts()),
      department: tab,
      profileData: customer,
    };
    if (page === 'Checkout') openCheckout(navigation, params, AppSettings.getSelectedAddress());
    // The pages before it all take the same.
    else navigation.navigate(page as 'Gift', params);
  };

  const [completeOrder, isWaiting] = useBusy(async () => {
    // The order is made of what the server holds.
    if (!(await cartsSettled()) || !navigation.isFocused()) return;
    const carts = cartsIn(tab, currentCarts());
    // The last product may have been on its way out.
    if (!carts.length) return;
    const cart = _checkMinimum(carts);
    if (cart) setTooSmall(cart);
    else if (isSacrifice) setIsAskingWhere(true);
    else goOn(DeliveryAddressType.UserAddress);
  });

  return (
    <View style={styles.bar}>
      <View style={styles.row}>
        <Text style={styles.label}>{strings('price')}</Text>
        {isChanging ? (
          <ActivityIndicator size="small" color={myColors.primary} />
        ) : (
          <Text aria-live="polite" style={styles.total}>
            {total !== undefined && totalPrice(total)}
          </Text>
        )}
      </View>
      <PrimaryButton
        title={strings('Complete the order')}
        loading={isWaiting}
        onPress={completeOrder}
      />
      {tooSmall && <TooSmall cart={tooSmall} onClose={() => setTooSmall(undefined)} />}
      <AddressTypePopup
        isVisible={isAskingWhere}
        onSelect={goOn}
        onHide={() => setIsAskingWhere(false)}
      />
    </View>
  );
}

/** Says from what amount on the shop delivers, and offers to fill its cart or to give it up. */
function TooSmall({ cart, onClose }: { cart: Cart; onClose: () => void }) {
  const { navigate } = useNavigation<Navigation>();
  const price = usePrice();
  const { department, minimum_cart = 0 } = cart;
  const restaurant = cart.shop ?? cart.restaurant;

  const clear = () => {
    onClose();
    clearCart(cart);
  };
  const shopOn = () => {
    onClose();
    if (restaurant) navigate('RestaurantPage', { restaurant });
    else if (department) navigate('Departments', { department });
  };

  return (
    <SuccessModal
      isVisible
      renderBtn="List"
      title={strings('MinimumOrderTitle')}
      description={joinParts(
        [
          strings('MinimumOrderMsg_1'),
          sellerOf(cart, strings('Kalvora')),
          strings('MinimumOrderMsg_2'),
          price(minimum_cart),
        ],
        ' ',
      )}
      leftTitle={strings('Cancel & Clear cart')}
      leftAction={clear}
      rightTitle={strings('Continue Shopping')}
      rightAction={shopOn}
      onClose={onClose}
    />
  );
}

const styles = StyleSheet.create({
  bar: {
    gap: 12,
    padding: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: myColors.borderLine,
    backgroundColor: myColors.white,
  },
  row: {
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  label: { fontFamily: myfonts.Regular, fontSize: 16, color: myColors.textDarkNew },
  total: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.primary },
});
