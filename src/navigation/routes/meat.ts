import type { RouteTable } from './RouteTable';

/** The home tab, also of the 30-minute section. */
export const homeRoutes = {
  Home: 'hidden',
  ChangeDelivery: 'hidden',
  ChooseMapLocation: 'plain',
  ChooseEmiraAfterMap: 'plain',
  ChooseAreaAfterMap: 'plain',
  AddNewAdderess: 'plain',
  DepartmentsList: 'hidden',
  ProductList: 'soft',
  Departments: 'soft',
  MainProduct: 'soft',
  ProductDetails: 'plain',
  BeVIP: 'plain',
  VIPPaymentWebView: 'plain',
  RestaurantPage: 'low',
  Rates: 'plain',
  Notifactions: 'primaryBar',
  ChooseCountry: 'hidden',
  ChooseArea: 'hidden',
  LoginStackNavigation: 'hidden',
  YoutubeView: 'plain',
  Wallet: 'primaryBar',
  Offers: 'plain',
  TermsAndConditions: 'plain',
  Support: 'plain',
  StoreRegister: 'grey',
  ShopEmirates: 'plain',
  MyOrders: 'hidden',
  CollectionOrders: 'plain',
  OrderDetails: 'plain',
  OrderInvoice: 'plain',
  TrackingOrderMap: 'plain',
  PushNotifactionWebView: 'plain',
  CategoryPage: 'hidden',
  MinutesOrderDetails: 'plain',
} satisfies RouteTable;

export const cartRoutes = {
  CartScreen: 'soft',
  Checkout: 'plain',
<<<<<<< HEAD
  PickupPoints: 'plain',
  Gift: 'soft',
  GiftCard: 'soft',
=======
  PickupPoints: 'soft',
  Gift: 'plain',
  GiftCard: 'plain',
>>>>>>> d5a4297 (A sacrifice can be picked up at a chosen point)
  SavedAddresses: 'plain',
  AddNewAdderess: 'plain',
  GetLoactionFromMap: 'plain',
  ChooseAreaAfterMap: 'plain',
  ChooseArea: 'plain',
  CouponsList: 'plain',
  OnlinePaymentWebView: 'plain',
  OrderDone: 'hidden',
  GiftSticker: 'soft',
  LoginStackNavigation: 'hidden',
  ConfirmPhoneNumber: 'plain',
  ConfirmPhoneNumberVerify: 'plain',
  MissingUsername: 'plain',
} satisfies RouteTable;

export const accountRoutes = {
  Account: 'thin',
  ChatWebView: 'plain',
  ShareAppScreen: 'plain',
  MyOrders: 'plain',
  CollectionOrders: 'plain',
  OrderDetails: 'plain',
  OrderInvoice: 'plain',
  TrackingOrderMap: 'plain',
  Gifts: 'plain',
  Favorites: 'plain',
  ProductDetails: 'plain',
  SavedAddresses: 'plain',
  AddNewAdderess: 'plain',
  GetLoactionFromMap: 'plain',
  ChooseAreaAfterMap: 'plain',
  EditeProfile: 'thin',
  ChangePassword: 'thin',
  MyPoints: 'plain',
  Notifactions: 'plain',
  ChooseCountry: 'hidden',
  ChooseArea: 'hidden',
  CouponsList: 'plain',
  LoginStackNavigation: 'hidden',
  Military: 'thin',
  MyCards: 'plain',
} satisfies RouteTable;

export const notificationsRoutes = {
  Notifactions: 'primaryBar',
} satisfies RouteTable;

/** Only a screen that asks for this tab by name shows its empty page: its button opens the menu. */
export const menuTabRoutes = {
  Menu: { screen: 'EmptyPage', header: 'plain' },
} satisfies RouteTable;
