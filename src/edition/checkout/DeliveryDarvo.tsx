import { useState } from 'react';

import { kindOf } from '../../catalogue/departmentKinds';
import { GiftCardRow } from '../../checkout/gift/GiftCardRow';
import { useRecipient } from '../../checkout/gift/useRecipient';
import { isScheduled } from '../../checkout/missingChoice';
import { Offered } from '../../checkout/perCart/Offered';
import { Shipments } from '../../checkout/perCart/Shipments';
import { StepPage } from '../../checkout/perCart/StepPage';
import { chooseDelivery, useDeliveries } from '../../checkout/perCart/useDeliveries';
import { SectionHeader } from '../../checkout/SectionHeader';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { Needed } from '../../components/fields/Needed';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routes';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import { useTitle } from '../../core/useTitle';
import { DeliveryPlace } from './DeliveryPlace';
import { RecipientForm } from './RecipientForm';
import { SelectDateTimeModalDarvo } from './SelectDateTimeModalDarvo';

/** Where an order of the market goes, and how and when each of its carts is delivered. */
export function DeliveryDarvo({ navigation, route: { params } }: ScreenProps<'DeliveryDarvo'>) {
  const { seletctedDepartmentcartItems, department, profileData } = params;
  useTitle(strings('Delivery'));
  const carts = useOwnCarts(seletctedDepartmentcartItems);
  const shipments = useDeliveries(carts);
  const { deliveries, together, answer } = shipments;
  const [isTogether, setIsTogether] = useState(false);
  const own = useSelectedAddress();
  const recipient = useRecipient();
  const [isCalled, setIsCalled] = useState(false);
  // Without an address of their own nobody gets to know the times.
  const needsOwn = !isCalled || answer.data?.length === 0;

  const text = strings('Please select delivery date and time');
  const missing = [
    ...(isCalled ? recipient.missing : []),
    needsOwn && !own && { row: 'address', text: strings('Please select your delivery address') },
    ...(isTogether ? [together] : deliveries).map(
      ({ chosen }, row) => !isScheduled(chosen) && { row, text },
    ),
  ];

  const switchTogether = () => {
    // Days and times stay, as far as the next method has them.
    chooseDelivery(together.carts, { shippingMethod: undefined });
    setIsTogether(!isTogether);
  };

  const goOn = async () => {
    const address = isCalled ? await recipient.address() : own;
    // The customer may have left meanwhile.
    if (!address || !navigation.isFocused()) return;
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.navigate('ReviewAndPayDarvo', params);
  };

  return (
    <StepPage
      carts={carts}
      answer={answer}
      missing={missing}
      button={strings('paying off')}
      goOn={goOn}
    >
      {kindOf(department) === 'gift' ? (
        <>
          <GiftCardRow
            title={strings('Gift Card Content')}
            onPress={() => navigation.navigate('GiftCardDarvo', { profileData })}
          />
          <SectionHeader title={strings('Delivery and communication with the recipient')} />
          <SwitchRow
            title={strings('Selecting data from the recipient')}
            on={isCalled}
            expanded={isCalled}
            onPress={() => setIsCalled(!isCalled)}
          />
        </>
      ) : (
        <SectionHeader title={strings('Delivery')} iconSvgName="Delivery" />
      )}
      {isCalled && <RecipientForm recipient={recipient} />}
      {needsOwn && (
        <Needed name="address">
          <DeliveryPlace />
        </Needed>
      )}
      {deliveries.length > 0 && (
        <>
          <SectionHeader title={strings('The day and time of receiving the request')} />
          <Offered answer={answer}>
            <Shipments
              {...shipments}
              modal={SelectDateTimeModalDarvo}
              isTogether={isTogether}
              onSwitch={switchTogether}
            />
          </Offered>
        </>
      )}
    </StepPage>
  );
}
