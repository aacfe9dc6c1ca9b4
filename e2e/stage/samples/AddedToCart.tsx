/*
 * Shows the add-to-cart confirmations: a product dialog, a modal with suggestions or with the
 * products of an order, and a sheet that answers through a promise. Home keeps which dialog is
 * open and the last answer, and prints that answer as status text. The product and login routes
 * both lead to Opened, which prints where navigation arrived and with which parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { restoreSession } from '../../../src/auth/session';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import type { Navigation, ScreenProps } from '../../../src/core/routing/routes';
import { openSheet } from '../../../src/core/routing/sheets';
import { stackNavigator } from '../../../src/navigation/stackNavigator';
import { AddtoCart } from '../../../src/product/AddtoCart';
import { AddToCartModal } from '../../../src/product/AddToCartModal';
import type { Product } from '../../../src/product/records';
import { Page } from './Page';

const name = 'Lamb shoulder with bone, cut in pieces for the pot';
const image = '/pictures/products/lamb-chops.webp';
const category = { name: 'Fresh lamb from the farms' };

/**
 * Between them the entries cover a reduced price, a product already in the cart, a right-to-left
 * name with its price given as text, and a plain product.
 */
const suggestedProducts: Product[] = [
  { id: 1, name, image, category, price: 1092, old_price: 1310 },
  { id: 10, name: 'Lamb chops', image, category, cart: { cart_details_id: 7, quantity: 2 } },
  { id: 3, name: 'أضلاع خروف طازجة مقطعة للشواء', image, price: '45.50', has_attributes: true },
  { id: 4, name: 'Minced lamb', image, category, price: 38 },
];

/**
 * The index runs from 0 to 11, so the twelve prices run from 90 to 101.
 */
const order = Array.from({ length: 12 }, (_, index) => ({ product: { name }, price: 90 + index }));

const Pages = stackNavigator(
  { Home: 'hidden', ProductDetails: 'hidden', LoginStackNavigation: 'hidden' },
  { screens: { Home, ProductDetails: Opened, LoginStackNavigation: Opened } },
);

/** What confirms that something went into the cart, with the suggestions that no page shows yet. */
export function AddedToCart() {
  useEffect(() => void restoreSession(), []);
  return <Pages />;
}

/**
 * Without parameters JSON.stringify gives undefined, which join turns into nothing, so the heading
 * is the route's name and a trailing space.
 */
function Opened({ route }: ScreenProps<'ProductDetails' | 'LoginStackNavigation'>) {
  return (
    <Page>
      <Text role="heading">{[route.name, JSON.stringify(route.params)].join(' ')}</Text>
    </Page>
  );
}

function Home() {
  const navigation = useNavigation<Navigation>();
  // One value rules both dialogs, so they cannot be open together. 'suggestions' and 'order' open
  // the same modal, and just 'order' fills its productList.
  const [open, setOpen] = useState<'product' | 'suggestions' | 'order'>();
  // Shown as JSON, so cart appears with its quotes. A sheet that resolves with undefined has no
  // JSON form and shows as closed.
  const [answer, setAnswer] = useState<unknown>('none yet');
  const close = () => setOpen(undefined);
  // Builds a handler that records the choice and closes the modal. The two move handlers of
  // AddtoCart record without closing, which is left to onPressClose.
  const leave = (choice: string) => () => {
    setAnswer(choice);
    close();
  };

  return (
    <Page>
      <Text role="status">{JSON.stringify(answer) ?? 'closed'}</Text>
      <CustomButton title="Product" onPress={() => setOpen('product')} />
      <CustomButton title="Suggestions" onPress={() => setOpen('suggestions')} />
      <CustomButton title="Order" onPress={() => setOpen('order')} />
      <CustomButton
        title="Sheet"
        onPress={() =>
          openSheet('added-to-cart', { name, price: 1092, suggestedProducts, navigation }).then(
            setAnswer,
          )
        }
      />
      <AddtoCart
        showCountryList={open === 'product'}
        name={name}
        price={1092.5}
        moveToHomeScreen={() => setAnswer('home')}
        moveToCartScreen={() => setAnswer('cart')}
        onPressClose={close}
      />
      <AddToCartModal
        isVisible={open === 'suggestions' || open === 'order'}
        name={name}
        price={1092}
        productList={open === 'order' ? order : undefined}
        suggestedProducts={suggestedProducts}
        onGoToCart={leave('cart')}
        onCountinueShoping={leave('home')}
        onClose={close}
      />
    </Page>
  );
}
