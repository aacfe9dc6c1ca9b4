/*
 * Presents a product: pictures, seller, name, price and description. A chosen size replaces the
 * product as the source of the prices, and the discount is then worked out from them. The one
 * piece of state is the enlarged picture: pressing an image stores its address, which the viewer
 * receives, and closing the viewer clears it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Named } from '../../catalogue/records';
import { PictureViewer } from '../../components/modals/PictureViewer';
import { OldPrice } from '../../components/OldPrice';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { discountOf } from '../../product/discount';
import type { FullProduct } from '../../product/fullProduct';
import { ProductDetailsImage } from '../../product/ProductDetailsImage';
import type { ProductWeight } from '../../product/records';

interface AboutGoodsProps {
  product: FullProduct;
  /**
   * Without a seller, or with an empty name, a fixed text takes its place.
   */
  seller?: Named;
  /** The chosen one, which has a price of its own. */
  size?: ProductWeight;
}

/** What a product of the market is, who sells it and for how much. */
export function AboutGoods({ product, seller, size }: AboutGoodsProps) {
  const priceText = usePrice();
  // Undefined means that no picture is enlarged.
  const [picture, setPicture] = useState<string>();

  const { name, description, image, images, badge } = product;
  // The gallery comes first and the main image last, with empty entries dropped. The same array is
  // given to the image component and indexed on a press, so both must keep one order.
  const pictures = [...images, image].filter((uri) => !!uri);
  // Both prices come from one source. A size without an old price does not borrow the product's,
  // which would compare unrelated amounts.
  const { price, old_price } = size ?? product;
  const reduction = discountOf({ price, old_price });
  // The product's own discount counts only while no size is chosen, and if it is empty or 0 the
  // reduction steps in. With a size at 50 instead of 100, a product discount of 15 is passed over
  // and 50% is shown.
  const discount = (!size && product.discount) || reduction;

  // A price of 0 or none hides the whole price row, discount included. The old price depends on
  // the reduction and not on the discount, so a product with a discount of its own but no old
  // price shows the percentage alone.
  return (
    <View style={styles.section}>
      <ProductDetailsImage
        images={pictures}
        specialProductText={badge?.name}
        setClickedImgIndex={(index) => setPicture(pictures[index])}
      />
      <View style={styles.texts}>
        <Text style={styles.seller}>{seller?.name || strings('from kalvora')}</Text>
        <Text role="heading" style={textStyles.subject}>
          {name}
        </Text>
        {!!price && (
          <View accessible style={styles.prices}>
            <Text style={textStyles.subjectPrice}>{priceText(price)}</Text>
            {!!reduction && <OldPrice price={old_price!} style={styles.oldPrice} />}
            {!!discount && <Text style={styles.discount}>{`-${discount}%`}</Text>}
          </View>
        )}
        {!!description && <Text style={textStyles.paragraph}>{description}</Text>}
      </View>
      <PictureViewer image={picture} onClose={() => setPicture(undefined)} />
    </View>
  );
}

/**
 * The automatic start margin moves the discount to the far end of the price row.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  texts: { gap: 8, paddingHorizontal: 16 },
  seller: { ...textStyles.detail, color: '#27934D' },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  oldPrice: { fontSize: 16, lineHeight: 21 },
  discount: {
    marginStart: 'auto',
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: myfonts.Medium,
    fontSize: 14,
    lineHeight: 24,
    color: '#FFFFFF',
    backgroundColor: myColors.red,
  },
});
