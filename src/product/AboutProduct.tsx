/*
 * Draws a product's pictures, name, price, seller and department, followed by the instalment offer
 * and the description where the product has them. Everything comes from the one record passed in;
 * nothing is loaded or stored here. Prices go through the formatter that the price hook returns.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { TabbySnippet } from '../platform/TabbySnippet';
import { FoldingSection } from './FoldingSection';
import type { FullProduct } from './fullProduct';
import { ProductDetailsImage } from './ProductDetailsImage';

/** What a product is and who sells it. */
export function AboutProduct({ product }: { product: FullProduct }) {
  const priceText = usePrice();
  const { name, price, image, images } = product;

  // The main image goes last in the gallery: images a and b with main image c give a, b, c, and
  // empty entries are dropped. Without further images the list is undefined, and just `imageUri`
  // is handed over. The price is turned into a boolean because a bare 0 would be drawn itself, and
  // React Native allows no text outside a text element. So a price of 0 isn't shown, while the
  // instalment offer gets 0 for a missing one.
  return (
    <>
      <ProductDetailsImage
        images={images.length ? [...images, image].filter(Boolean) : undefined}
        imageUri={image}
        specialProductText={product.badge?.name}
      />
      <View style={styles.heading}>
        <Text role="heading" style={styles.name}>
          {name}
        </Text>
        {!!price && <Text style={styles.price}>{priceText(price)}</Text>}
      </View>
      <View style={styles.row}>
        <Text style={styles.seller}>{product.shop?.name || strings('from kalvora')}</Text>
        <Text style={styles.seller}>{product.department?.name}</Text>
      </View>
      {product.payment_methods?.tabby && <TabbySnippet price={price ?? 0} />}
      {!!product.description && (
        <FoldingSection title={strings('product description')}>
          <Text style={styles.description}>{product.description}</Text>
        </FoldingSection>
      )}
    </>
  );
}

/**
 * The name takes the room that the price leaves and wraps within it. Seller and department may
 * both shrink, so a long one doesn't push the other out of the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 12,
    marginHorizontal: 16,
  },
  name: { flex: 1, fontFamily: myfonts.Medium, fontSize: 18, color: myColors.textDarkNew },
  price: { fontFamily: myfonts.SemiBold, fontSize: 16, color: myColors.primary },
  seller: { flexShrink: 1, fontFamily: myfonts.Light, fontSize: 14, color: myColors.textPrimary },
  description: {
    padding: 16,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    lineHeight: 22,
    color: myColors.textDarkNew,
  },
});
