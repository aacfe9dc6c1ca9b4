import { useNavigation } from '@react-navigation/native';

import { useCustomer } from '../auth/customer';
import { typeOf } from '../catalogue/departmentKinds';
import { pages, type Page } from '../core/routing/pages';
import { adForm } from '../market/adForm';

const order = (id: number) => pages().order(id);
const shop = (id: number) => pages().shop({ id });

/** The pages that banners and push messages lead to, by the names that the server gives them. */
const linked = {
  // These can't open without an id.
  categories: (id: number) => pages().department({ id, type: typeOf(id) }),
  product: (productId: number) => pages().product({ productId }),
  shop,
  shops: shop,
  order,
  order_details: order,
  // These need none.
  orders: () => pages().orders(),
  cart: () => pages().cart(),
  vip: (): Page => ['BeVIP', undefined],
  create_ad: () => adForm(),
  register_store: (): Page => ['StoreRegister', undefined],
};
type Name = keyof typeof linked;

type Allowed = Partial<Record<Name, 'guests' | 'customers'>>;

const anywhere: Allowed = {
  categories: 'guests',
  product: 'guests',
  orders: 'customers',
  order: 'customers',
};

/** Where links stand, and whom each place lets through. */
const places = {
  home: { ...anywhere, shops: 'guests', vip: 'customers', cart: 'customers' },
  market: {
    ...anywhere,
    vip: 'customers',
    cart: 'customers',
    create_ad: 'customers',
    register_store: 'guests',
  },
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

  return (name?: string, id?: number) => {
    const allowed: Allowed = places[place];
    if (!name || !Object.hasOwn(allowed, name)) return;
    const open = linked[name as Name];
    if (open.length && !id) return;
    if (allowed[name as Name] === 'customers' && !isSignedIn) return setLoginModal(true);
    const page = open(id!);
    if (page) navigation.navigate(...page);
  };
}
