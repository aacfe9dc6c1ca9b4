/*
 * Draws the delivery page that a section fills with its own forms, and collects what is still
 * missing for CheckoutStep, whose button calls goOn once nothing is. The place comes in from the
 * store through the caller, whereas the recipient and the switches live here. The address of a
 * called recipient replaces the customer's own in the store, so the own one is set aside and put
 * back when the switch goes off.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ComponentType, type ReactNode } from 'react';

import type { Cart, DeliveryPoint } from '../../cart/records';
import { SwitchRow } from '../../components/choices/SwitchRow';
import { Needed } from '../../components/fields/Needed';
import { strings } from '../../core/localisation/Localization';
import type { Navigation } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { dispatch } from '../../core/store/appStore';
import { CartActionTypes } from '../../core/store/CartActionTypes';
import type { Address } from '../../location/records';
import { GiftCardRow } from '../gift/GiftCardRow';
import { useRecipient, type Recipient } from '../gift/useRecipient';
import { hasGift, isScheduled, needsPlace } from '../missingChoice';
import type { CheckoutParams } from '../routes';
import { SectionHeader } from '../SectionHeader';
import { CheckoutStep } from './CheckoutStep';
import { Offered } from './Offered';
import type { ShipmentProps } from './Shipment';
import { Shipments, type TogetherSwitchProps } from './Shipments';
import type { useDeliveries } from './useDeliveries';

interface DeliveryStepProps {
  params: CheckoutParams;
  carts: readonly Cart[];
  /**
   * Tied to what the hook returns, so a change there shows up here as a type error.
   */
  shipments: ReturnType<typeof useDeliveries>;
  /** What the section has of its own. */
  pages: { giftCard: 'GiftCard' | 'GiftCardDarvo'; review: 'ReviewAndPay' | 'ReviewAndPayDarvo' };
  recipientForm: ComponentType<{ recipient: Recipient }>;
  shipment?: ComponentType<ShipmentProps>;
  /**
   * Without one no switch is passed to Shipments, which still gets the state and the handler.
   */
  togetherSwitch?: ComponentType<TogetherSwitchProps>;
  /** Where it goes, unless the recipient of a gift is asked. */
  place?: Address | DeliveryPoint;
  placeMissing?: string;
  /** Takes that place. */
  children: ReactNode;
}

/** Where an order goes, and how and when each of its carts is delivered. */
export function DeliveryStep({
  params,
  carts,
  shipments,
  pages,
  recipientForm: RecipientForm,
  shipment,
  togetherSwitch,
  place,
  placeMissing = strings('Please select your delivery address'),
  children,
}: DeliveryStepProps) {
  const { department, profileData } = params;
  const navigation = useNavigation<Navigation>();
  useTitle(strings('Delivery'));
  const { deliveries, together, answer } = shipments;
  // When on, the one combined delivery is checked in place of the separate ones.
  const [isTogether, setIsTogether] = useState(false);
  const recipient = useRecipient();
  const [isCalled, setIsCalled] = useState(false);
  // The customer's own place while the recipient is asked for theirs.
  const [ownPlace, setOwnPlace] = useState<typeof place>();
  // Without an address of their own nobody gets to know the times.
  const needsOwn = needsPlace(department) && (!isCalled || answer.data?.length === 0);

  const text = strings('Please select delivery date and time');
  // The order counts, since CheckoutStep shows the message of the first one missing: the
  // recipient, then the address, then the deliveries. Entries that are fine are false. With an
  // address chosen, no recipient called and the second of three deliveries open, the list is
  // false, false, row 1, false. The row "address" has to match the name of the Needed below.
  const missing = [
    ...(isCalled ? recipient.missing : []),
    needsOwn && !place && { row: 'address', text: placeMissing },
    ...(isTogether ? [together] : deliveries).map(
      ({ chosen }, row) => !isScheduled(chosen) && { row, text },
    ),
  ];

  // With A in the store, switching on sets A aside. Going on may then store the recipient's B, and
  // switching off after coming back restores A.
  const switchCalled = () => {
    // Where the recipient lives may be chosen by now.
    if (isCalled) dispatch({ type: CartActionTypes.SET_ADDRESS, data: ownPlace });
    else setOwnPlace(place);
    setIsCalled(!isCalled);
  };

  // Asks the recipient for an address if need be, stores the result and opens the review page.
  // CheckoutStep awaits it, so the page stays busy meanwhile.
  const goOn = async () => {
    // Without an address from the recipient the step ends here and the page stays as it is.
    const address = isCalled ? await recipient.address() : place;
    // The customer may have left meanwhile.
    if ((isCalled && !address) || !navigation.isFocused()) return;
    // Stored before the review page opens, so that the page finds the final place. If no recipient
    // was called this writes the same place again.
    dispatch({ type: CartActionTypes.SET_ADDRESS, data: address });
    navigation.navigate(pages.review, params);
  };

  // The own place is asked for also when the recipient is called but the loaded answer is empty.
  // While that answer is still undefined it is not.
  return (
    <CheckoutStep
      carts={carts}
      answer={answer}
      missing={missing}
      button={strings('paying off')}
      goOn={goOn}
    >
      {hasGift(department, carts) ? (
        <>
          <GiftCardRow
            title={strings('Gift Card Content')}
            onPress={() => navigation.navigate(pages.giftCard, { profileData })}
          />
          <SectionHeader title={strings('Delivery and communication with the recipient')} />
          <SwitchRow
            title={strings('Selecting data from the recipient')}
            on={isCalled}
            expanded={isCalled}
            onPress={switchCalled}
          />
        </>
      ) : (
        <SectionHeader title={strings('Delivery')} iconSvgName="Delivery" />
      )}
      {isCalled && <RecipientForm recipient={recipient} />}
      {needsOwn && (
        <Needed name="address" style={{ gap: 12 }}>
          {children}
        </Needed>
      )}
      {deliveries.length > 0 && (
        <>
          <SectionHeader title={strings('The day and time of receiving the request')} />
          <Offered answer={answer}>
            <Shipments
              {...shipments}
              shipment={shipment}
              togetherSwitch={togetherSwitch}
              isTogether={isTogether}
              onSwitch={() => setIsTogether(!isTogether)}
            />
          </Offered>
        </>
      )}
    </CheckoutStep>
  );
}
