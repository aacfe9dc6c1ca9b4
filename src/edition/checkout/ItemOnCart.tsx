import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Button } from '../../components/buttons/Button';
import { HeartButton } from '../../components/buttons/HeartButton';
import { SwipeToDelete } from '../../components/cards/SwipeToDelete';
import { CounterDarvo } from '../../components/choices/CounterDarvo';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { joinParts } from '../../core/localisation/joinParts';
import { strings } from '../../core/localisation/Localization';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import type { ProductGift } from '../../product/fullProduct';
import { GiftProductCard } from '../catalogue/GiftProductCard';

interface ItemOnCartProps {
  productName?: string;
  companyName?: string;
  productSize?: string;
  imageUri?: string;
  /** Of one. */
  price?: number | string;
  /** The quantity, and the least that is sold. */
  orderCounter?: number;
  startCounter?: number;
  /** What comes with each for nothing. */
  gifts?: ProductGift[];
  liked?: boolean;
  isInDeletingProcess?: boolean;
  onChangeCount: (count: number) => void;
  onLike: () => void;
  onDelete: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A line of the market's cart. */
export function ItemOnCart({
  productName = '',
  companyName,
  productSize,
  imageUri,
  price,
  orderCounter = 1,
  startCounter,
  gifts = [],
  liked = false,
  isInDeletingProcess = false,
  onChangeCount,
  onLike,
  onDelete,
  style,
}: ItemOnCartProps) {
  const priceText = usePrice();
  return (
    <SwipeToDelete onDelete={onDelete} style={style}>
      <View style={styles.card}>
        <View style={styles.row}>
          <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
          <View style={styles.content}>
            <View style={styles.row}>
              <View style={styles.texts}>
                {!!companyName && <Text style={textStyles.smallDetail}>{companyName}</Text>}
                <Text style={textStyles.name}>{productName}</Text>
                {!!productSize && <Text style={textStyles.smallDetail}>{productSize}</Text>}
              </View>
              <HeartButton look="bookmark" name={productName} liked={liked} onPress={onLike} />
            </View>
            <View style={styles.amounts}>
              <Text style={styles.price}>{!!price && priceText(price)}</Text>
              <CounterDarvo
                // What was pressed while the line was to leave doesn't count if it stays.
                key={String(isInDeletingProcess)}
                countSize="small"
                label={productName}
                countValue={orderCounter}
                startCounter={startCounter}
                onChangeCount={onChangeCount}
                style={styles.counter}
              />
            </View>
          </View>
        </View>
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

const styles = StyleSheet.create({
  card: {
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: myColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 100, height: 100, borderRadius: 8, backgroundColor: myColors.gray7 },
  content: { flex: 1, gap: 8, minWidth: 0 },
  texts: { flex: 1, gap: 4, minWidth: 0 },
  // A long price stands above the counter.
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 6,
    marginTop: 'auto',
  },
  price: { ...textStyles.price, color: darvoMyColors.textColorInWhiteBG },
  counter: { width: 108, marginStart: 'auto' },
  delete: { minHeight: 44, borderTopWidth: 1, borderTopColor: myColors.cardBorder },
  deleteTitle: { ...textStyles.text, marginEnd: 8, color: myColors.red },
});
