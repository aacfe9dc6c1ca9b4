/*
 * Shows one cart as a booking: the card of its shop, if the cart has one, then a heading and a row
 * for each line. The price on the card is the cart's total, or its subtotal where the total is
 * undefined.
 */
import type { Cart } from '../../cart/records';
import { SectionHeader } from '../../checkout/SectionHeader';
import { strings } from '../../core/localisation/Localization';
import { CheckoutClinicProductRow } from './CheckoutClinicProductRow';
import { CheckoutShopDetails } from './CheckoutShopDetails';

/** The clinic of a booking, and what is booked there. */
export const BookedServices = ({
  cart: { shop, subtotal, total = subtotal, details },
}: {
  cart: Cart;
}) => (
  <>
    {shop && <CheckoutShopDetails shopData={shop} total={total} />}
    <SectionHeader title={strings('Reservation type')} iconSvgName="ClinicBriefCase" />
    {details.map(({ id, product }) => (
      <CheckoutClinicProductRow key={id} productName={product.name} />
    ))}
  </>
);
