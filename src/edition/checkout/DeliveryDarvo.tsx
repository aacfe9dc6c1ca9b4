import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { _getTotalPrice } from '../../cart/cartRules';
import { OneDayShipment } from '../../cart/delivery/OneDayShipment';
import { OrderBar } from '../../cart/OrderBar';
import { kindOf } from '../../catalogue/departmentKinds';
import { GiftCardRow } from '../../checkout/gift/GiftCardRow';
import { useRecipient } from '../../checkout/gift/useRecipient';
import { isScheduled } from '../../checkout/missingChoice';
import { useDeliveries } from '../../checkout/perCart/useDeliveries';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { FormScroll } from '../../components/fields/FormScroll';
import { Needed } from '../../components/fields/Needed';
import { useMissing } from '../../components/fields/useMissing';
import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import { errorText } from '../../core/request';
import type { ScreenProps } from '../../core/routes';
import { showWarning } from '../../core/showWarning';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors } from '../../core/theme/Theme';
import { useBusy } from '../../core/useBusy';
import { usePrice } from '../../core/usePrice';
import { useTitle } from '../../core/useTitle';
import { DeliveryPlace } from './DeliveryPlace';
import { RecipientForm } from './RecipientForm';
import { SectionHeaderMarketCheckout } from './SectionHeaderMarketCheckout';
import { Shipment } from './Shipment';
import { ShipmentsTogether } from './ShipmentsTogether';

/** Where an order of the market goes, and how and when each of its carts is delivered. */
export function DeliveryDarvo({ navigation, route: { params } }: ScreenProps<'DeliveryDarvo'>) {
  const { seletctedDepartmentcartItems, department, profileData } = params;
  useTitle(strings('Delivery'));
  const price = usePrice();
  const carts = useOwnCarts(seletctedDepartmentcartItems);
  const { deliveries, together, answer } = useDeliveries(
    carts.filter(({ checkout_directly }) => !checkout_directly),
  );
  const [isTogether, setIsTogether] = useState(false);
  const own = useSelectedAddress();
  const recipient = useRecipient();
  const [isCalled, setIsCalled] = useState(false);

  // Nobody knows how to deliver to a customer without a saved address.
  const isOffered = !deliveries.length || deliveries.some(({ offer }) => offer);
  const shown = isTogether ? [together] : deliveries;
  const text = strings('Please select delivery date and time');
  const [marks, showMissing] = useMissing([
    ...(isCalled
      ? recipient.missing
      : [!own && { row: 'address', text: strings('Please select your delivery address') }]),
    ...shown.map(({ chosen }, row) => !isScheduled(chosen) && { row, text }),
  ]);

  const switchTogether = () => {
    // All carts start over.
    dispatch({ type: CartActionTypes.CART_INIT, data: {} });
    setIsTogether(!isTogether);
  };

  const [payOff, isSaving] = useBusy(async () => {
    if (answer.loading) return;
    const missing = showMissing();
    if (missing) return showWarning(missing.text);
    if (answer.failure) {
      showWarning(errorText(answer.failure));
      return answer.reload();
    }
    const address = isCalled ? await recipient.address() : own;
    // The customer may have left meanwhile.
    if (!address || !navigation.isFocused()) return;
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.navigate('ReviewAndPayDarvo', params);
  });

  return (
    <View style={styles.screen}>
      <FormScroll marks={marks} style={styles.scroll} contentContainerStyle={styles.page}>
        {kindOf(department) === 'gift' ? (
          <>
            <GiftCardRow
              title={strings('Gift Card Content')}
              onPress={() => navigation.navigate('GiftCardDarvo', { profileData })}
            />
            <SectionHeaderMarketCheckout
              title={strings('Delivery and communication with the recipient')}
            />
            <SwitchRow
              title={strings('Selecting data from the recipient')}
              on={isCalled}
              expanded={isCalled}
              onPress={() => setIsCalled(!isCalled)}
            />
          </>
        ) : (
          <SectionHeaderMarketCheckout title={strings('Delivery')} iconSvgName="Delivery" />
        )}
        {isCalled ? (
          <RecipientForm recipient={recipient} />
        ) : (
          <Needed name="address">
            <DeliveryPlace />
          </Needed>
        )}
        <SectionHeaderMarketCheckout title={strings('The day and time of receiving the request')} />
        {deliveries.length > 1 && !!together.offer?.days.length && (
          <OneDayShipment
            nearest={{ day: together.offer.days[0]?.title, slot: together.offer.slots[0] }}
            on={isTogether}
            onChange={switchTogether}
          />
        )}
        {isOffered ? (
          shown.map((delivery, row) => (
            <Needed key={row} name={row}>
              {isTogether ? (
                <ShipmentsTogether delivery={delivery} answer={answer} />
              ) : (
                <Shipment delivery={delivery} answer={answer} number={row + 1} />
              )}
            </Needed>
          ))
        ) : (
          <Loaded answer={answer}>
            {() => (
              <>
                <Text style={textStyles.paragraph}>{strings('choose_address')}</Text>
                {isCalled && <DeliveryPlace />}
              </>
            )}
          </Loaded>
        )}
      </FormScroll>
      <OrderBar
        title={strings('Total')}
        total={price(_getTotalPrice(carts) ?? 0)}
        isChanging={false}
      >
        <CustomButtonDarvo
          title={strings('paying off')}
          loading={answer.loading || isSaving}
          onPress={payOff}
          style={styles.button}
        />
      </OrderBar>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: darvoMyColors.grayBG },
  scroll: { flex: 1 },
  page: { gap: 16, padding: 16 },
  button: { width: '100%' },
});
