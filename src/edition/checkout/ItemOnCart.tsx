/*
 * Draws one line of a cart that can still be changed: the product with a counter beside its price,
 * a bookmark button over its corner, the gifts that come with it and a delete button. It keeps no
 * state of its own: quantity, liking and deletion arrive as props and leave through callbacks, so
 * the parent has to pass the new values back for them to show. Swiping the line and pressing the
 * delete button both end in the same callback.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { HeartButton } from '../../components/buttons/HeartButton';
import { SwipeToDelete } from '../../components/cards/SwipeToDelete';
import { CounterDarvo } from '../../components/choices/CounterDarvo';
import { SVG } from '../../components/icons/SVG';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import type { ProductGift } from '../../product/fullProduct';
import { GiftProductCard } from '../catalogue/GiftProductCard';
import { ProductFace, type ProductFaceProps } from './ProductFace';

interface ItemOnCartProps extends ProductFaceProps {
  /** The quantity, and the least that is sold. */
  orderCounter?: number;
  /**
   * Handed to the counter as it comes, undefined included, whereas orderCounter falls back to 1.
   */
  startCounter?: number;
  /** What comes with each for nothing. */
  gifts?: ProductGift[];
  liked?: boolean;
  /**
   * While true the delete button shows its red spinner. A change in either direction also gives
   * the counter a new key, so it is mounted afresh from orderCounter.
   */
  isInDeletingProcess?: boolean;
  onChangeCount: (count: number) => void;
  onLike: () => void;
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A line of the market's cart. */
export function ItemOnCart({
  orderCounter = 1,
  startCounter,
  gifts = [],
  liked = false,
  isInDeletingProcess = false,
  onChangeCount,
  onLike,
  onDelete,
  style,
  ...product
}: ItemOnCartProps) {
  // Read without being taken out of product, so ProductFace still receives it. Here it serves the
  // labels of the counter, the bookmark and the delete button.
  const { productName = '' } = product;
  // Gift quantities are per unit and are multiplied by the quantity of the line: 2 gifts on a line
  // of 3 show as 6, and a gift without a quantity counts as 1.
  return (
    <SwipeToDelete onDelete={onDelete} style={style}>
      <View style={styles.card}>
        <ProductFace {...product}>
          <CounterDarvo
            // What was pressed while the line was to leave doesn't count if it stays.
            key={String(isInDeletingProcess)}
            countSize="small"
            label={productName}
            countValue={orderCounter}
            startCounter={startCounter}
            onChangeCount={onChangeCount}
            style={{ width: 108 }}
          />
        </ProductFace>
        <HeartButton
          look="bookmark"
          name={productName}
          liked={liked}
          onPress={onLike}
          style={styles.heart}
        />
        {gifts.map(({ quantity = 1, gift }, index) => (
          <GiftProductCard key={index} gift={{ quantity: quantity * orderCounter, gift }} />
        ))}
        <Button
          title={strings('Delete Product')}
          label={joinParts([strings('Delete Product'), productName], ', ')}
          loading={isInDeletingProcess}
          spinnerColor={myColors.red}
          icon={<SVG source="Delete" />}
          onPress={onDelete}
          style={styles.delete}
          titleStyle={styles.deleteTitle}
        />
      </View>
    </SwipeToDelete>
  );
}

/**
 * The bookmark is taken out of the flow and lies 12 from the top and 10 from the end, the same as
 * the card's padding, so it covers the corner that ProductFace leaves free.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  heart: { position: 'absolute', top: 12, end: 10 },
  delete: { minHeight: 44, borderTopWidth: 1, borderTopColor: myColors.cardBorder },
  deleteTitle: { ...textStyles.text, marginEnd: 8, color: myColors.red },
});
