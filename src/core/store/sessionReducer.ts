import type { StoredSession } from '../../auth/records';
import type { Department } from '../../catalogue/records';
import type { Region } from '../../location/records';
import { AppType } from '../AppType';
import type { Language } from '../localisation/Localization';
import type { PushMessage } from '../PushMessage';
import type { Server } from '../requests/server';
import { sliceReducer } from './sliceReducer';

export type CountType = 'cart' | 'chat' | 'notificaions';
type Counts = Partial<Record<CountType, number>>;

export interface SessionState {
  /** Empty when nobody is signed in. */
  user: Partial<StoredSession>;
  language: Language;
  appType: AppType;
  server: Server;
  counts: Counts;
  /** A coupon picked in a list, waiting for the promo-code field. */
  selectedCouponCode: string;
  /** The department whose tab the cart is to open on. */
  cartDepartment?: Department;
  /** The next start goes straight to sign-in. */
  directLogin: boolean;
  selectedShopAreas: Region[];
  /** Sign-in was opened from inside the app and goes back there. */
  AuthShouldBack: boolean;
  pushNotificationEnabled: boolean;
  /** The item chosen in the menu sheet, waiting for the home stack to open it. */
  selectedMenuItem?: number;
  /** The position placed on the map for the address being entered. */
  selectedRegion: { lat?: number; lng?: number };
  popupBannerStatus: boolean;
  popupBannerStatusDarvo: boolean;
  selectedMenu: number;
  menuOpened: boolean;
}

export interface SessionPayloads {
  UPDATE_USER: { data: Partial<StoredSession> };
  /** Nothing that the customer has begun is for the eyes of the next one. */
  SIGN_OUT: object;
  SET_LANGUAGE: { data: Language };
  /** What was chosen on the server before means nothing on this one. */
  CHANGE_SERVER: { data: Server };
  CHANGE_APP_TYPE: { data: AppType };
  SET_APPLICATIONCOUNTERS: { data: Counts };
  SET_SELECTED_COUPON: { data: string };
  UPDATE_NOTIFICATIONS_COUNT: { countType: CountType; count: number };
  UPDATE_POPUP_BANNER: { status: boolean };
  UPDATE_POPUP_BANNER_DARVO: { status: boolean };
  UPDATE_CART_DEPARTMENT: { data?: Department };
  DIRECT_LOGIN: { status: boolean };
  UPDATE_SELECTED_SHOP_AREAS: { data: Region[] };
  UPDATE_AUTH_NAVIGATION: { status: boolean };
  /** Changes no slice: the message itself is kept on the device. */
  PUSH_NOTIFICATION_DATA: { data?: PushMessage };
  UPDATE_PN_STATUS: { status: boolean };
  UPDATE_SELECTED_MENU_ITEM: { item?: number };
  UPDATE_SELECTED_MENU: { selectedMenu: number };
  UPDATE_MENU_OPENED: object;
  UPDATE_REGION: { data: { lat?: number; lng?: number } };
}

const defaults: SessionState = {
  user: {},
  language: 'en',
  appType: AppType.KALVA,
  server: { country: 0, kind: 'meat' },
  counts: {},
  selectedCouponCode: '',
  directLogin: false,
  selectedShopAreas: [],
  AuthShouldBack: false,
  pushNotificationEnabled: false,
  selectedRegion: {},
  popupBannerStatus: false,
  popupBannerStatusDarvo: false,
  selectedMenu: 10,
  menuOpened: false,
};

const noChoices: Partial<SessionState> = {
  counts: {},
  selectedCouponCode: '',
  cartDepartment: undefined,
  selectedShopAreas: [],
};

export const sessionReducer = sliceReducer<SessionState, SessionPayloads>(defaults, {
  UPDATE_USER: (session, { data }) => void (session.user = data),
  SIGN_OUT: ({ language, appType, server, pushNotificationEnabled }) => ({
    ...defaults,
    language,
    appType,
    server,
    pushNotificationEnabled,
  }),
  CHANGE_SERVER(session, { data }) {
    // It is kept in the currency of the country.
    if (data.country !== session.server.country) {
      Object.assign(session.user.user ?? {}, { balance: undefined, points: undefined });
    }
    Object.assign(session, noChoices, { server: data });
  },
  SET_LANGUAGE: (session, { data }) => void (session.language = data),
  CHANGE_APP_TYPE: (session, { data }) => void (session.appType = data),
  SET_APPLICATIONCOUNTERS: (session, { data }) => void (session.counts = data),
  SET_SELECTED_COUPON: (session, { data }) => void (session.selectedCouponCode = data),
  UPDATE_NOTIFICATIONS_COUNT: ({ counts }, { countType, count }) =>
    void (counts[countType] = count),
  UPDATE_POPUP_BANNER: (session, { status }) => void (session.popupBannerStatus = status),
  UPDATE_POPUP_BANNER_DARVO: (session, { status }) =>
    void (session.popupBannerStatusDarvo = status),
  UPDATE_CART_DEPARTMENT: (session, { data }) => void (session.cartDepartment = data),
  DIRECT_LOGIN: (session, { status }) => void (session.directLogin = status),
  UPDATE_SELECTED_SHOP_AREAS: (session, { data }) => void (session.selectedShopAreas = data),
  UPDATE_AUTH_NAVIGATION: (session, { status }) => void (session.AuthShouldBack = status),
  UPDATE_PN_STATUS: (session, { status }) => void (session.pushNotificationEnabled = status),
  UPDATE_SELECTED_MENU_ITEM: (session, { item }) => void (session.selectedMenuItem = item),
  UPDATE_SELECTED_MENU: (session, { selectedMenu }) => void (session.selectedMenu = selectedMenu),
  UPDATE_MENU_OPENED: (session) => void (session.menuOpened = !session.menuOpened),
  UPDATE_REGION: (session, { data }) => void (session.selectedRegion = data),
});
