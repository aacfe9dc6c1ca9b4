/*
 * Fills the review page for bookings at a clinic: for each cart its services and then its day and
 * time, and after them the one address they share. The carts come from the route's parameters by
 * way of useOwnCarts, and payment and ordering are left to ReviewPage.
 */
import { Fragment } from 'react';

import { ReviewPage } from '../../checkout/perCart/ReviewPage';
import { ScheduledDelivery } from '../../checkout/perCart/ScheduledDelivery';
import { useOwnCarts } from '../../checkout/useOwnCarts';
import { strings } from '../../core/localisation/Localization';
import type { ScreenProps } from '../../core/routing/routes';
import { useTitle } from '../../core/routing/useTitle';
import { BookedServices } from './BookedServices';
import { OrderPlace } from './OrderPlace';

/** What is booked at a clinic, where and when, how it is paid, and the booking itself. */
export function ReviewAndPayClinic({
  navigation,
  route: { params },
}: ScreenProps<'ReviewAndPayClinic'>) {
  useTitle(strings('Review and pay'));
  const carts = useOwnCarts(params.seletctedDepartmentcartItems);
  // Goes back two screens, while editing the place below goes back one, so this screen relies on
  // the order in which the steps before it were opened.
  const changeDelivery = () => navigation.pop(2);

  // The address card opens the address form with the address filled in, unlike the heading above
  // it, which returns to the choice of the place.
  return (
    <ReviewPage
      hasIcons
      carts={carts}
      department={params.department}
      notesTitle={strings('Describe the disease state')}
      changeDelivery={changeDelivery}
    >
      {carts.map((cart) => (
        <Fragment key={cart.id}>
          <BookedServices cart={cart} />
          <ScheduledDelivery
            cartId={cart.id}
            title="Day and time of receipt"
            iconSvgName="DeliveryDateTimeDarvo"
            onEdite={changeDelivery}
          />
        </Fragment>
      ))}
      <OrderPlace
        iconSvgName="DeliveryLocationDarvo"
        onEdite={navigation.goBack}
        onEditeAddress={(addressObj) =>
          navigation.navigate('AddNewAdderess', { addressObj, type: 'Checkout' })
        }
      />
    </ReviewPage>
  );
}
