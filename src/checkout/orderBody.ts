import { orderPlace } from '../cart/orderPlace';
import type { Cart, CartDelivery } from '../cart/records';
import type { Department } from '../catalogue/records';
import type { Fields } from '../core/requests/ApiClient';
import { currentServer } from '../core/requests/server';
import type { CartState } from '../core/store/cartReducer';
import type { GiftCardState } from '../core/store/giftCardReducer';
import { webLink } from '../core/webPages';
import { pictureAddress } from './gift/pictureAddress';
import { hasGift } from './missingChoice';
import { PaymentMethod, type InstalmentOption } from './records';

/** What the customer has chosen for an order, wherever it is kept. */
export interface OrderChoices extends Pick<
  CartState,
  | 'cartDelivery'
  | 'deliveryAddressType'
  | 'selectedAddress'
  | 'paymentMethod'
  | 'creditCard'
  | 'installmentOption'
  | 'driverTip'
  | 'usePoints'
  | 'useWallet'
> {
  /** The applied codes. */
  codes: string[];
}

export type ShipmentFields = (
  carts: readonly Cart[],
  chosen: CartState['cartDelivery'],
  department: Department,
) => Fields & Pick<OrderBody, 'collection'>;

/** What is only needed to place it. */
export interface OrderDetails {
  department: Department;
  notes: string;
  /** Where the server is told in another way what is delivered when. */
  shipmentFields?: ShipmentFields;
  /** The first one counts where none is chosen. */
  instalments?: InstalmentOption[];
  recipientName?: string;
  isAnonymous?: boolean;
  giftCard: GiftCardState;
}

const asFlag = (isOn: boolean) => (isOn ? 1 : 0);

/** The fields that ask what an order comes to. */
export function summaryBody(carts: readonly Cart[], choices: OrderChoices) {
  const ids = carts.map(({ id }) => id);
  // 0 keeps the place of a cart for which none is chosen yet.
  const methods = ids.map((id) => choices.cartDelivery[id]?.shippingMethod?.id ?? 0);
  const isSingle = carts.length === 1;
  return {
    cart_id: isSingle ? ids[0] : ids,
    shipping_method_id: methods.some(Boolean) ? (isSingle ? methods[0] : methods) : undefined,
    driver_tips: choices.driverTip?.amount,
    redeem_points: asFlag(choices.usePoints),
    use_balance: asFlag(choices.useWallet),
    promocode: choices.codes,
  };
}

/**
 * The same where carts were settled one by one: a single one names its code alone, and the meat section's
 * server is told the emirate.
 */
export function reviewBody(carts: readonly Cart[], choices: OrderChoices) {
  const { address, point } = orderPlace(choices);
  const emirate = address?.emirate ?? point?.emirate_id;
  return {
    ...summaryBody(carts, choices),
    promocode: carts.length === 1 ? choices.codes[0] : choices.codes,
    emirate_id: currentServer().kind === 'meat' ? emirate?.id : undefined,
  };
}
export type SummaryBody = ReturnType<typeof summaryBody | typeof reviewBody>;

export interface OrderBody extends Fields {
  collection?: Fields[];
  payment_method?: number;
  /** Of a saved card. */
  card_id?: number;
  gift_sticker?: Fields;
  /** Sent as a file, with the gift card. */
  picture?: { path: string; mime: string; name: string };
}

/** The fields that place an order. */
export function orderBody(
  carts: readonly Cart[],
  choices: OrderChoices,
  details: OrderDetails,
): OrderBody {
  const { paymentMethod, creditCard, driverTip } = choices;
  const { department, notes, recipientName = '' } = details;
  const { address, point } = orderPlace(choices);
  const isTamara = paymentMethod === PaymentMethod.Tamara;
  const instalment = choices.installmentOption ?? details.instalments?.[0];
  const fieldsOf = details.shipmentFields ?? usualFields;

  return {
    ...fieldsOf(carts, choices.cartDelivery, department),
    address_id: address?.id,
    delivery_point_id: point?.id,
    payment_method: paymentMethod ?? PaymentMethod.CashOnDelivery,
    card_id: (paymentMethod === PaymentMethod.CreditCard && creditCard?.id) || undefined,
    instalment: isTamara ? instalment?.instalment : undefined,
    instalment_payment_type: isTamara ? instalment?.payment_type : undefined,
    notes,
    driver_tips: driverTip?.amount,
    use_points: asFlag(choices.usePoints),
    use_wallet: asFlag(choices.useWallet),
    promocode: choices.codes,
    recipientName,
    ...(hasGift(department, carts) && giftSticker(details)),
  };
}

/** What is delivered when. */
const usualFields: ShipmentFields = (carts, chosen) => {
  const shipments = carts.map(({ id }) => shipment(id, chosen[id]));
  return shipments.length === 1 ? shipments[0]! : { collection: shipments };
};

const shipment = (cart_id: number, delivery: CartDelivery = {}) => ({
  cart_id,
  shipping_method_id: delivery.shippingMethod?.id,
  date: delivery.selectedDate,
  day: delivery.selectedDay,
  slaughter_day: delivery.selectedSlaughterDay,
  time_from: delivery.selectedTime?.from,
  time_to: delivery.selectedTime?.to,
});

function giftSticker({ giftCard: card, recipientName = '', isAnonymous }: OrderDetails) {
  const [picture] = card.addImageToCard ? card.images : [];
  return {
    gift_sticker: {
      // A card without a name of its own bears the one given for the delivery.
      receive_name: card.recipientName.trim() || recipientName,
      title: card.messageSubject,
      description: card.message,
      owner_name: card.yourName,
      video_link: webLink(card.video),
      show_owner_image: asFlag(card.enableProfileImg && !isAnonymous),
      receive_details: { address: '', street: '' },
    },
    picture: picture && {
      path: pictureAddress(picture),
      mime: picture.mime ?? 'image/jpeg',
      name: nameOf(picture.path),
    },
  };
}

/** In the browser the path of a picture is its contents. */
const nameOf = (path: string) =>
  path.startsWith('data:') ? 'picture.jpg' : path.slice(path.lastIndexOf('/') + 1);
