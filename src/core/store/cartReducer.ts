/*
 * Holds the carts and what is being chosen for their checkout. Delivery choices and promo codes
 * are kept by cart id, the other choices once for the whole checkout. The cases change a draft in
 * place and return nothing, except on a change of server and on signing out, where the defaults
 * replace the slice. CLEAR_DATA lies between the two: it drops the choices but keeps the carts.
 */
import type {
  Cart,
  CartDelivery,
  DeliveryPoint,
  DeliverySlot,
  ShippingMethod,
} from '../../cart/records';
import type { DriverTipOption, InstalmentOption, SavedCard } from '../../checkout/records';
import type { Address } from '../../location/records';
import { DeliveryAddressType } from './DeliveryAddressType';
import { sliceReducer } from './sliceReducer';

/** The customer's carts and the choices being made for their checkout. */
export interface CartState {
  data: Cart[];
  /** Whose these are: see cart/carts.ts. */
  owner?: string;
  /** By cart id. */
  cartDelivery: Record<number, CartDelivery>;
  paymentMethod?: number;
  selectedAddress?: Address | DeliveryPoint;
  usePoints: boolean;
  useWallet: boolean;
  driverTip?: DriverTipOption;
  creditCard?: SavedCard;
  deliveryAddressType: DeliveryAddressType;
  installmentOption?: InstalmentOption;
  /** The applied ones, by the id of the cart for which each holds. */
  promoCodes: Record<number, string>;
  notes: string;
  /** The stack of the checkout for which they are made: the market's cart opens in two. */
  chosenIn?: string;
}

export interface CartPayloads {
  /**
   * Without a stack, `chosenIn` becomes undefined.
   */
  CLEAR_DATA: { stack?: string };
  /**
   * The gift card slice listens to this action too: it drops a card of the same owner once none of
   * its carts is in `data`.
   */
  CART_DATA: { data: Cart[]; owner?: string };
  CART_INIT: { data: Record<number, CartDelivery> };
  /** Without a date it takes back the day as well. */
  SET_DATE: { cartId: number; data?: string };
  SET_DAY: { cartId: number; data: number };
  SET_SLAUGHTER_DAY: { cartId: number; data: number };
  SET_TIME: { cartId: number; data?: DeliverySlot };
  SET_SHIPPING: { cartId: number; data: ShippingMethod };
  SET_PAYMENT_METHOD: { data: number };
  SET_ADDRESS: { data?: Address | DeliveryPoint };
  USE_POINTS: { status: boolean };
  USE_WALLET: { status: boolean };
  /** Misspelt in the action table as well. */
  SE_DRIVER_TIP: { data?: DriverTipOption };
  SET_PAYMENT_CARD: { data: SavedCard };
  SET_DELIVERY_ADDRESS_TYPE: { data: DeliveryAddressType };
  SET_INSTALMENT_OPTION: { data: InstalmentOption };
  SET_PROMO_CODES: { data: Record<number, string> };
  SET_NOTES: { data: string };
  PRODUCT_FAVORITE: { id: number; status: boolean };
  CHANGE_SERVER: object;
  SIGN_OUT: object;
}

const defaults: CartState = {
  data: [],
  cartDelivery: {},
  usePoints: false,
  useWallet: false,
  promoCodes: {},
  notes: '',
  deliveryAddressType: DeliveryAddressType.UserAddress,
};

/**
 * Object.assign overwrites only the keys that it finds here, hence the explicit undefined: a
 * choice missing from this list would survive CLEAR_DATA, as `deliveryAddressType` does. The empty
 * records are shared by all clearings, which works because later cases write to a draft and not to
 * these objects.
 */
const noChoices: Partial<CartState> = {
  cartDelivery: {},
  paymentMethod: undefined,
  selectedAddress: undefined,
  driverTip: undefined,
  creditCard: undefined,
  installmentOption: undefined,
  usePoints: false,
  useWallet: false,
  promoCodes: {},
  notes: '',
};

/**
 * Merges one choice into those of a cart: { selectedDay: 2 } and a time give a record with both. A
 * cart without an entry gets one, since spreading undefined adds nothing. A key given as undefined
 * does overwrite, and SET_DATE and SET_DAY rely on that.
 */
function chooseFor(cart: CartState, cartId: number, choice: CartDelivery) {
  cart.cartDelivery[cartId] = { ...cart.cartDelivery[cartId], ...choice };
}

export const cartReducer = sliceReducer<CartState, CartPayloads>(defaults, {
  CLEAR_DATA: (cart, { stack }) => void Object.assign(cart, noChoices, { chosenIn: stack }),
  // Both keys are written each time, so an action without an owner clears the former one.
  CART_DATA: (cart, { data, owner }) => void Object.assign(cart, { data, owner }),
  // Replaces the record whole: choices for carts that `data` lacks are gone.
  CART_INIT: (cart, { data }) => void (cart.cartDelivery = data),
  // Date and day exclude each other, so each clears the other one. After day 2, the date
  // 2027-01-05 leaves only the date; time and shipping method stay.
  SET_DATE: (cart, { cartId, data }) =>
    chooseFor(cart, cartId, { selectedDate: data, selectedDay: undefined }),
  SET_DAY: (cart, { cartId, data }) =>
    chooseFor(cart, cartId, { selectedDay: data, selectedDate: undefined }),
  // Goes alongside a date or a day and clears neither.
  SET_SLAUGHTER_DAY: (cart, { cartId, data }) =>
    chooseFor(cart, cartId, { selectedSlaughterDay: data }),
  SET_TIME: (cart, { cartId, data }) => chooseFor(cart, cartId, { selectedTime: data }),
  SET_SHIPPING: (cart, { cartId, data }) => chooseFor(cart, cartId, { shippingMethod: data }),
  SET_PAYMENT_METHOD: (cart, { data }) => void (cart.paymentMethod = data),
  SET_ADDRESS: (cart, { data }) => void (cart.selectedAddress = data),
  USE_POINTS: (cart, { status }) => void (cart.usePoints = status),
  USE_WALLET: (cart, { status }) => void (cart.useWallet = status),
  SE_DRIVER_TIP: (cart, { data }) => void (cart.driverTip = data),
  SET_PAYMENT_CARD: (cart, { data }) => void (cart.creditCard = data),
  SET_DELIVERY_ADDRESS_TYPE: (cart, { data }) => {
    // A pick-up point is no address, though both have ids.
    if (data !== cart.deliveryAddressType) cart.selectedAddress = undefined;
    // Has to follow the comparison above, which would otherwise find both alike and keep the old
    // address.
    cart.deliveryAddressType = data;
  },
  SET_INSTALMENT_OPTION: (cart, { data }) => void (cart.installmentOption = data),
  // Not merged: whoever adds a code for one cart has to pass those of the others along.
  SET_PROMO_CODES: (cart, { data }) => void (cart.promoCodes = data),
  SET_NOTES: (cart, { data }) => void (cart.notes = data),
  PRODUCT_FAVORITE: (cart, { id, status }) => {
    // Goes through all carts without stopping at the first match, as several may hold the product.
    // The items come from the draft, so setting the field on them reaches the store.
    for (const { product } of cart.data.flatMap(({ details }) => details ?? [])) {
      if (product?.id === id) product.in_favourite = status;
    }
  },
  // Unlike CLEAR_DATA this takes the carts, their owner and the delivery type as well.
  CHANGE_SERVER: () => defaults,
  SIGN_OUT: () => defaults,
});
