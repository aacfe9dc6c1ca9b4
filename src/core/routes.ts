import type {
  NativeStackNavigationProp,
  NativeStackScreenProps,
} from '@react-navigation/native-stack';

import type { CodeChannelFlags } from '../auth/codeChannels';
import type { UserRecord } from '../auth/records';
import type { Department } from '../catalogue/records';
import type { DeliveryPoint } from '../checkout/records';
import type { Address, Country, Emirate, Region } from '../location/records';
import type { CancelReason } from '../market/records';
import type { MissingScreen } from '../navigation/missingScreens';
import type { auctionHomeRoutes } from '../navigation/routes/auction';
import type {
  addAdRoutes,
  marketAccountRoutes,
  marketCartRoutes,
  marketHomeRoutes,
  marketMenuTabRoutes,
} from '../navigation/routes/market';
import type {
  accountRoutes,
  cartRoutes,
  homeRoutes,
  menuTabRoutes,
  notificationsRoutes,
} from '../navigation/routes/meat';
import type { inAppSignInRoutes, signInRoutes } from '../navigation/routes/signIn';
import type { Point } from '../platform/Map';

/** Parameters that are written down together with their screen. */
type ToCome = object | undefined;

/** What the map leaves open about a point. */
interface PlaceQuestion {
  /** The order being paid stays with its area. */
  forCheckout?: boolean;
  /** Called once the pickers have closed themselves. */
  onChosen: (emirate: Emirate, area: Region) => void;
}

interface AddressFormOptions {
  /** The address to change; without it a new one is added. */
  addressObj?: Address;
  isGiftAddress?: boolean;
  type?: 'Checkout';
  /** The map has already been shown on the way. */
  from?: 'ChangeDelivery';
}

/** The customer's number, and how it can get its codes. */
export interface OwnNumber extends CodeChannelFlags {
  mobile: string;
  /** The calling code. */
  country_code: string;
  country_symbol: string;
}

/** A number of an ad; both codes stand in lists of one. */
export interface AdNumber {
  mobile: string;
  callingCode: string[];
  countryCode: string[];
}

/** A stack, or a tab with its stack, and the screen to open in it. */
type Stack<Name extends PropertyKey> =
  | undefined
  | { [Inner in Name & keyof Routes]: { screen: Inner; params?: Routes[Inner] } }[Name &
      keyof Routes];

/**
 * The parameters of every route. A name is looked for in the stack of the calling screen, then in
 * those around it, then in the open stacks of the tabs; where stacks differ, their tables tell.
 */
export type Routes = Record<
  // These open under the names of their twins.
  Exclude<MissingScreen, 'BeVIPDarvo' | `InApp${string}`>,
  ToCome
> & {
  Splash: undefined;
  AppIntro: undefined;
  OnBoard: undefined;
  Login: undefined;
  /** The check of the delivery address, on the way from sign-in to the home. */
  DrawerNavigation: undefined;
  Welcome: undefined;
  Register: undefined;

  // Codes to a phone, and what they are asked for
  ForgotPassword: undefined;
  ForgotPasswordCode: { country_code: string; phone: string };
  ResetPassword: { calling_code: string; phone: string; forget_token: string };
  VerifyCode:
    | { prevPage: 'REGISTER' | 'EDITE'; data: OwnNumber }
    | { prevPage: 'AD'; data: { phone?: AdNumber; whatsApp?: AdNumber } };
  /** The cart goes on by itself when it is back in front. */
  ConfirmPhoneNumber: { profileData?: UserRecord } | undefined;
  ConfirmPhoneNumberVerify: { phone: string; callingCode: string[] };
  MissingUsername: { profileData?: UserRecord } | undefined;
  CongratsPage: undefined;

  // Where the customer is served
  ChooseCountry: undefined;
  ChooseArea: { emirate: Partial<Emirate>; onSelectArea: (area: Region) => void };
  ChooseMapLocation:
    { nextPage?: 'TabNavigation'; from?: 'ChangeDelivery'; enableBack?: boolean } | undefined;
  GetLoactionFromMap:
    | {
        defaultRegion?: Point;
        type?: 'Checkout';
        readonly?: boolean;
        onSave?: (point: Point, address: string) => void;
      }
    | undefined;
  ChooseEmiraAfterMap: PlaceQuestion & { choosenCountry: Country };
  ChooseAreaAfterMap: PlaceQuestion & { emirate: Emirate; areas?: Region[] };
  AddressChoose: undefined;
  AddNewAdderess: AddressFormOptions | undefined;
  ChangeDelivery: { from?: 'home' } | undefined;
  SavedAddresses: { type?: 'Checkout'; department?: Department } | undefined;

  Home: undefined;
  HomeDarvo: undefined;
  Offers: undefined;
  PushNotifactionWebView: { link: string };

  // The tabs of the section, and what stands in them
  TabNavigation: undefined;
  HomeStack: Stack<keyof (typeof homeRoutes & typeof marketHomeRoutes & typeof auctionHomeRoutes)>;
  /** A tab of the meat section, a page of the market. */
  Notifications: Stack<keyof typeof notificationsRoutes>;
  MenuStack: Stack<keyof (typeof menuTabRoutes & typeof marketMenuTabRoutes)>;
  profile: Stack<keyof (typeof accountRoutes & typeof marketAccountRoutes)>;
  Cart: Stack<keyof typeof cartRoutes>;
  Menu: undefined;

  // Stacks inside stacks
  LoginStackNavigation: Stack<keyof typeof signInRoutes>;
  InAppLoginStack: Stack<keyof typeof inAppSignInRoutes>;
  AddAd: Stack<keyof typeof addAdRoutes>;
  AddAD: Stack<keyof typeof addAdRoutes>;
  CartDarvoStack: Stack<keyof typeof marketCartRoutes>;
  Profile: Stack<keyof typeof marketAccountRoutes>;
};

export type Navigation = NativeStackNavigationProp<Routes>;
export type ScreenProps<Name extends keyof Routes> = NativeStackScreenProps<Routes, Name>;

/** An entry of the menu sheet. */
export interface MenuEntry {
  id: number;
  icon: string;
  title: string;
  isSelected?: boolean;
}

/** What every bottom sheet is opened with and what it answers, unless the customer just closes it. */
export interface Sheets {
  'departments-list': { payload: Department[]; returnValue: { deparment: Department } };
  'added-to-cart': { payload: ToCome; returnValue: 1 | 2 | 3 };
  'menu-sheet': { payload: undefined; returnValue: MenuEntry };
  'code-channels-sheet': {
    /** Without flags both channels are offered. */
    payload: { showWhatsapp?: unknown; showSms?: unknown } | undefined;
    returnValue: 'whatsapp' | 'sms';
  };
  'ask-phone-number': { payload: { onSaved: () => void }; returnValue: undefined };
  'rate-order-sheet': { payload: { orderId: number | string }; returnValue: number };
  'different-country': { payload: undefined; returnValue: 'logout' | 'changeLocation' };
  'different-country-error': { payload: undefined; returnValue: 'changeLocation' };
  'delivery-points': {
    payload: object | undefined;
    returnValue: { selectedPoint?: DeliveryPoint };
  };
  'date-time-picker': { payload: { cartId: number; shop: unknown }; returnValue: undefined };
  'slaughter-day-picker': { payload: { cartId: number; shopId: number }; returnValue: undefined };
  /** The id of the reason, or an empty list when none was chosen. */
  'market-delete-reason': { payload: undefined; returnValue: CancelReason['id'] | [] };
}

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Routes {}
  }
}
