/*
 * Shows one product and one shop in each of the card designs, wrapped into rows. All cards read
 * the same two records, so differences on the page come from the cards and their flags. The one
 * exception is ShopCardThiryMin, which gets a copy of the shop marked as unavailable.
 */
import { StyleSheet, View } from 'react-native';

import { MarketCard } from '../../../src/catalogue/MarketCard';
import { PoultryCard } from '../../../src/catalogue/PoultryCard';
import type { Shop } from '../../../src/catalogue/records';
import { ShopCard } from '../../../src/catalogue/ShopCard';
import { ShopCardThiryMin } from '../../../src/catalogue/ShopCardThiryMin';
import {
  ProductCard,
  ProductCardSuggested,
  ShopProductCard,
} from '../../../src/product/ProductCards';
import type { Product } from '../../../src/product/records';
import { Page } from './Page';

/**
 * The offer ends 26 hours after server_time, from 08:00 on one day to 10:00 on the next. The old
 * price is 18 above the current one.
 */
const product: Product = {
  id: 1,
  name: 'Lamb chops with a long name',
  image: '/pictures/products/lamb-chops.webp',
  price: 92,
  old_price: 110,
  department: { name: 'Butcher' },
  limited_offer: {
    has_limited_offer: true,
    limited_offer_expired_at: '2027-01-02 10:00:00',
    server_time: '2027-01-01 08:00:00',
  },
};

/**
 * Available by default; the spread in Goods changes only the copy, so the other cards keep this
 * value.
 */
const shop: Shop = {
  id: 1,
  name: 'Palm Butchery',
  image: '/pictures/shops/palm-butchery-logo.webp',
  banner: '/pictures/shops/palm-butchery-banner.webp',
  department: { name: 'Butcher' },
  rating: 4.8,
  has_tamara: true,
  thirty_min_delivery_time: 25,
  thirty_min_available: true,
  open_time: '09:00',
  closed_time: '23:00',
};

export const Goods = () => (
  <Page>
    <View style={styles.cards}>
      <ProductCard showsOffer product={product} />
      <ProductCardSuggested product={product} />
      <ShopProductCard product={product} />
      <MarketCard choosen shop={shop} />
      <ShopCard choosen shop={shop} />
      <ShopCardThiryMin shop={{ ...shop, thirty_min_available: false }} />
      <PoultryCard shop={shop} />
    </View>
  </Page>
);

/**
 * Declared after Goods, which works because styles is read only when Goods renders, after the
 * module has loaded.
 */
const styles = StyleSheet.create({
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 12 },
});
