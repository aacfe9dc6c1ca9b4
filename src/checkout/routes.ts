import type { UserRecord } from '../auth/records';
import type { Cart } from '../cart/records';
import type { Department } from '../catalogue/records';
import type { TextKey } from '../core/localisation/Localization';
import type { GiftCardState } from '../core/store/giftCardReducer';
import type { Address } from '../location/records';

/** What the cart hands on to whatever comes before the order. */
export interface CheckoutParams {
  seletctedDepartmentcartItems: Cart[];
  department: Department;
  profileData?: UserRecord;
}

/** What the gift step adds to it. */
export interface GiftParams {
  /** Where the recipient lives, if they were to be asked. */
  selectedGiftAddress?: Address;
  addressRecipientName?: string;
  /** The card shows nothing of the sender but what they have written. */
  isAnonymous?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      PickupPoints: CheckoutParams;
      Gift: CheckoutParams;
      GiftCard: { profileData?: UserRecord } | undefined;
      GiftCardDarvo: RootParamList['GiftCard'];
      GiftSticker: Partial<GiftCardState> & { profileData?: UserRecord };
      Checkout: CheckoutParams & GiftParams;
      /** Another checkout of the same carts, to which nothing leads yet. */
      Delivery: CheckoutParams;
      ReviewAndPay: CheckoutParams;
      /** Where the market's carts go and when they come, and what follows. */
      DeliveryDarvo: CheckoutParams;
      ReviewAndPayDarvo: CheckoutParams;
      /** The same for the visits of clinics. */
      DeliveryClinic: CheckoutParams;
      DeliveryClinicAddress: CheckoutParams;
      ReviewAndPayClinic: CheckoutParams;
      /** The codes for one cart, or for whatever comes next. */
      CouponsList: { cartId?: number } | undefined;
      CouponsListDarvo: RootParamList['CouponsList'];
      /** Pays an order, or an ad. */
      OnlinePaymentWebView: {
        orderId?: number;
        addId?: number;
        cardId?: number;
        /** Lets the payment page keep a new card. */
        saveCard?: boolean;
      };
      /** Where nobody knows whether the order was placed, a text says what to do. */
      OrderDone: { orderId?: number; doubt?: TextKey };
      OrderDoneDarvo: RootParamList['OrderDone'];
      MyCards: undefined;
    }
  }
}
