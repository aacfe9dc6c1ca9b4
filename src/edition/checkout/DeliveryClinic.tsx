/*
 * The first step of a booking: it lists what is booked, offers a day and time for each delivery
 * and takes notes. The carts come from the route, and the deliveries with the server's answer are
 * worked out from them. What is still to be chosen goes to the step as a list, and the next page
 * gets the same route parameters. The choices themselves are not among these parameters.
 */
import { sellerOf } from '../../cart/cartRules';
import { isScheduled } from '../../checkout/missingChoice';
import { CheckoutStep } from '../../checkout/perCart/CheckoutStep';
import { Offered } from '../../checkout/perCart/Offered';
import { OrderNotes } from '../../checkout/perCart/OrderNotes';
import { Shipment } from '../../checkout/perCart/Shipment';
import { useDeliveries } from '../../checkout/perCart/useDeliveries';
import { SectionHeader } from '../../checkout/SectionHeader';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { Needed } from '../../components/fields/Needed';
import { useSelectedAddress } from '../../core/AppSettings';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { BookedServices } from './BookedServices';
import { DeliveryPlace } from './DeliveryPlace';

/** When a clinic is to look after an animal, and what is wrong with it. */
export function DeliveryClinic({ navigation, route: { params } }: ScreenProps<'DeliveryClinic'>) {
  useTitle(strings('Reservation'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);
  const { deliveries, answer } = useDeliveries(carts, { day: true });
  // Counts only once an answer is there and is empty. While the answer is undefined, its length is
  // not 0, so nobody is asked for an address too early.
  const address = useSelectedAddress();
  // Nobody gets to know the times without one.
  const lacksAddress = !address && answer.data?.length === 0;
  const text = strings('Not All Options Selected');

  // Each missing entry names the row of the field it belongs to, so the indexes here and in the
  // fields below must match. Of two deliveries with only the first scheduled, the list holds false
  // for row 0 and an entry for row 1, which is the field named 1. A delivery bears its seller's
  // name only if there are several carts.
  return (
    <CheckoutStep
      carts={carts}
      answer={answer}
      missing={[
        lacksAddress && { row: 'address', text: strings('Please select your delivery address') },
        ...deliveries.map(({ chosen }, row) => !isScheduled(chosen) && { row, text }),
      ]}
      button={strings('next')}
      goOn={() => navigation.navigate('DeliveryClinicAddress', params)}
    >
      {carts.map((cart) => (
        <BookedServices key={cart.id} cart={cart} />
      ))}
      <SectionHeader
        title={strings('Day and time of receipt')}
        iconSvgName="DeliveryDateTimeDarvo"
      />
      <Offered answer={answer}>
        {deliveries.map((delivery, row) => (
          <Needed key={row} name={row}>
            <Shipment
              delivery={delivery}
              answer={answer}
              title={carts.length > 1 ? sellerOf(delivery.carts[0]!) : undefined}
            />
          </Needed>
        ))}
      </Offered>
      {!address && (
        <Needed name="address">
          <DeliveryPlace />
        </Needed>
      )}
      <OrderNotes title={strings('Describe the disease state')} iconSvgName="AdditionalNoteDarvo" />
    </CheckoutStep>
  );
}
