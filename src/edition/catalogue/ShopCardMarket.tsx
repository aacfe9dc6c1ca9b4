import { StyleSheet, View } from 'react-native';

import { ShopLine, ShopTile, type ShopCardProps } from '../../catalogue/ShopTile';
import { SVG } from '../../components/icons/SVG';
import { Picture } from '../../components/Picture';
import { Text } from '../../components/Text';
import { useAppSelector } from '../../core/store/appStore';
import { myfonts } from '../../core/theme/myfonts';
import { textStyles } from '../../core/theme/textStyles';
import { darvoMyColors, myColors } from '../../core/theme/Theme';

/** A shop or clinic of the market, with the area in which the customer is served. */
export function ShopCardMarket({ style, ...card }: ShopCardProps) {
  const { name, image, department, rating } = card.shop;
  const area = useAppSelector(({ address }) => address.currentRegion.name);

  return (
    <ShopTile
      {...card}
      tag={
        <>
          <Picture uri={image} contentFit="cover" style={styles.logo} />
          {!!rating && (
            <View style={styles.rating}>
              <Text allowFontScaling={false} style={styles.number}>
                {ratingText(rating)}
              </Text>
              <SVG source="ShopStar" />
            </View>
          )}
        </>
      }
      style={[styles.card, card.choosen && styles.choosen, style]}
    >
      <ShopLine
        text={department?.name}
        end={
          !!area && (
            <View style={styles.area}>
              <SVG source="Location" width={14} height={14} />
              <Text style={textStyles.smallDetail}>{area}</Text>
            </View>
          )
        }
      />
      <ShopLine isName text={name} />
    </ShopTile>
  );
}

/** With one decimal; halves go up. */
export const ratingText = (rating: number) => (Math.round(rating * 10) / 10).toFixed(1);

const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: '#E6E6E6' },
  choosen: { backgroundColor: darvoMyColors.specialProductColor },
  logo: {
    position: 'absolute',
    top: 16,
    start: 16,
    width: 60,
    height: 60,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 30,
    backgroundColor: '#FFFFFF',
  },
  rating: {
    position: 'absolute',
    top: 78,
    start: 8,
    minWidth: 68,
    height: 35,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderTopEndRadius: 20,
    borderBottomEndRadius: 20,
    backgroundColor: 'rgba(212, 46, 46, 0.8)',
  },
  number: { fontFamily: myfonts.SemiBold, fontSize: 18, color: '#FFFFFF' },
  area: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: '#FFFFFF',
  },
});
