/*
 * Draws a shop as a tile with its delivery time, rating and working hours, and opens its page in
 * thirty-minute mode. The same time and hours go to the tile as details, so a screen reader hears
 * what the lines show.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { w } from '../core/theme/sizing';
import { deliveryTime } from './deliveryTime';
import { ShopLine, ShopLogo, ShopRating, ShopTile, type ShopCardProps } from './ShopTile';

/** A shop that delivers within 30 minutes; pale while it takes no such orders. */
export function ShopCardThiryMin({ shop, style, ...card }: ShopCardProps) {
  const { navigate } = useNavigation();
  const { thirty_min_available: isOpened } = shop;
  // False when the shop gives no time or 0; the line is then not drawn, and the tile filters it
  // out of its label.
  const time = deliveryTime(shop);
  const hours = joinParts([shop.open_time, shop.closed_time]);
  const hoursLabel = `${strings('working_hours')} :`;

  // The spread comes after the default onPress, so a caller's handler wins, but before disabled,
  // so a closed shop cannot be tapped.
  return (
    <ShopTile
      onPress={() => navigate('RestaurantPage', { restaurant: shop, is_thirty_min: 1 })}
      {...card}
      shop={shop}
      disabled={!isOpened}
      details={[time, `${hoursLabel} ${hours}`]}
      style={[styles.card, !isOpened && styles.closed, style]}
    >
      <ShopLine isName text={shop.name} before={<ShopLogo shop={shop} />} />
      {time && <ShopLine text={time} before={<SVG source="Clock" />} />}
      {!!shop.rating && <ShopLine before={<ShopRating inWords rating={shop.rating} />} />}
      <ShopLine label={hoursLabel} text={hours} />
    </ShopTile>
  );
}

const styles = StyleSheet.create({ card: { width: w(202) }, closed: { opacity: 0.4 } });
