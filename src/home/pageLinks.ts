import { CommonActions, useNavigation } from '@react-navigation/native';

import { useCustomer } from '../auth/customer';
import type { Routes } from '../core/routes';

type Id = number | string;

interface Page {
  route: keyof Routes;
  /** The parameters of a route that can't open without an id. */
  about?: (id: Id) => object;
}

const order: Page = { route: 'OrderDetails', about: (orderId) => ({ orderId }) };
const shop: Page = { route: 'RestaurantPage', about: (id) => ({ restaurant: { id } }) };

/** The pages that banners and push messages lead to, by the names that the server gives them. */
const pages = {
  categories: { route: 'Departments', about: (id) => ({ department: { id } }) },
  product: { route: 'ProductDetails', about: (productId) => ({ productId }) },
  shop,
  shops: shop,
  order,
  order_details: order,
  orders: { route: 'MyOrders' },
  cart: { route: 'Cart' },
  vip: { route: 'BeVIP' },
  register_store: { route: 'StoreRegister' },
} satisfies Record<string, Page>;

type Allowed = Partial<Record<keyof typeof pages, 'guests' | 'customers'>>;

const anywhere: Allowed = {
  categories: 'guests',
  product: 'guests',
  orders: 'customers',
  order: 'customers',
};

/** Where links stand, and whom each place lets through. */
const places = {
  home: { ...anywhere, shops: 'guests', vip: 'customers', cart: 'customers' },
  slider: { ...anywhere, shops: 'guests', cart: 'guests' },
  push: {
    ...anywhere,
    shop: 'guests',
    cart: 'guests',
    order_details: 'customers',
    register_store: 'guests',
  },
} satisfies Record<string, Allowed>;

/** Opens what the server names, and nothing for a name that the place does not know. */
export function usePageLinks(
  place: keyof typeof places,
  setLoginModal: (isVisible: boolean) => void,
) {
  const navigation = useNavigation();
  const isSignedIn = !!useCustomer();

  return (name?: string, id?: Id) => {
    const allowed: Allowed = places[place];
    if (!name || !Object.hasOwn(allowed, name)) return;
    const { route, about }: Page = pages[name as keyof Allowed];
    if (about && !id) return;
    if (allowed[name as keyof Allowed] === 'customers' && !isSignedIn) return setLoginModal(true);
    navigation.dispatch(CommonActions.navigate(route, about && id ? about(id) : undefined));
  };
}
