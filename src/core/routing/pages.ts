import type { Department, Shop } from '../../catalogue/records';
import type { Order } from '../../orders/records';
import { currentServer, type ServerKind } from '../requests/server';
import type { Routes } from './routes';

/** A route and its parameters, in the order in which `navigate` and `push` take them. */
export type Page = { [Name in keyof Routes]: [name: Name, params: Routes[Name]] }[keyof Routes];

interface Pages {
  home: () => Page;
  /** Nothing opens for a kind of department that this app does not know yet. */
  department: (department: Department) => Page | undefined;
  shop: (shop: Shop) => Page;
  product: (params: Routes['ProductDetails']) => Page;
  /** What a shared link to it ends in. */
  productLink: (productId: number) => string;
  cart: () => Page;
  coupons: (params: Routes['CouponsList']) => Page;
  orderDone: (params: Routes['OrderDone']) => Page;
  orders: () => Page;
  /** The same in the account tab, with the account page below it. */
  accountOrders: () => Page;
  collection: (orders: Order[]) => Page;
  order: (orderId: number | string) => Page;
}

function marketDepartment(department: Department): Page | undefined {
  const { type } = department;
  if (type === 'ads') return ['Market', { department }];
  if (type === 'products') return ['AnimalNeeds', { department }];
  return type === 'clinics' ? ['VeterinaryClinic', { department }] : undefined;
}

/** No other stack of the market has them. */
const marketOrders = (): Page => ['profile', { screen: 'MyOrdersDarvo', initial: false }];

const tables: Record<ServerKind, Pages> = {
  meat: {
    home: () => ['HomeStack', { screen: 'Home' }],
    department: (department) => ['Departments', { department }],
    shop: (restaurant) => ['RestaurantPage', { restaurant }],
    product: (params) => ['ProductDetails', params],
    productLink: (productId) => `kalvora/${productId}`,
    cart: () => ['Cart', { screen: 'CartScreen' }],
    coupons: (params) => ['CouponsList', params],
    orderDone: (params) => ['OrderDone', params],
    orders: () => ['MyOrders', undefined],
    accountOrders: () => ['profile', { screen: 'MyOrders', initial: false }],
    collection: (orders) => ['CollectionOrders', { orders }],
    order: (orderId) => ['OrderDetails', { orderId }],
  },
  market: {
    home: () => ['HomeStack', { screen: 'HomeDarvo' }],
    department: marketDepartment,
    shop: (shop) => ['ShopDetailsDarvo', { shop }],
    product: (params) => ['ProductDetailsDarvo', params],
    productLink: (productId) => `darvo/${productId}`,
    cart: () => ['MenuStack', { screen: 'CartDarvoStack' }],
    coupons: (params) => ['CouponsListDarvo', params],
    orderDone: (params) => ['OrderDoneDarvo', params],
    orders: marketOrders,
    accountOrders: marketOrders,
    collection: (orders) => ['CollectionOrdersDarvo', { orders }],
    order: (orderId) => ['OrderDetailsDarvo', { orderId }],
  },
};

/** The pages that the meat sections and the market both have, under the names of the section in force. */
export const pages = () => tables[currentServer().kind];
