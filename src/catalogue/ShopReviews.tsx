/*
 * Lays out the reviews of a shop as a list under a summary of its rating, with a docked button for
 * rating the shop below it. The list's props, the button's props and the panels come from
 * useShopReviews, while the look of cards and button comes from the calling page.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VariantButtonProps } from '../components/buttons/VariantButton';
import { List } from '../components/lists/List';
import { Stars } from '../components/Stars';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { useWhileHere } from '../core/requests/server';
import type { Routes } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { myfonts } from '../core/theme/myfonts';
import { defultStyles, myColors } from '../core/theme/Theme';
import type { RatingCardProps } from './RatingCard';
import { ratingText } from './ratingText';
import { useShopReviews } from './useShopReviews';

interface ShopReviewsProps {
  params: Routes['Rates'];
  card: ComponentType<RatingCardProps>;
  button: ComponentType<VariantButtonProps>;
}

/** What customers say of a shop. Its two pages give it their cards and their button. */
export function ShopReviews({ params, card: Card, button: RateButton }: ShopReviewsProps) {
  // The id is read straight from the params, so the reviews can be asked for even when the shop
  // and rating below are absent.
  const { shopId } = params;
  // When the hook gives nothing, the empty object leaves the shop undefined and the rating at 0
  // rather than throwing.
  const { rating = 0, shop } = useWhileHere(params) ?? {};
  const { reviews, timesRated, rateButton, panels } = useShopReviews({ shopId, shop });
  useTitle(strings('Reviews'));

  const summary = (
    <View style={styles.summary}>
      <Stars rating={rating} />
      <Text style={styles.average}>{`${strings('Rating')} ${ratingText(rating)}`}</Text>
    </View>
  );

  // A changed timesRated gives the list a new key, so React mounts it afresh and whatever state it
  // held is dropped. The title follows the spread and so overrides one from the hook.
  return (
    <View style={defultStyles.containerNew}>
      <List
        key={timesRated}
        {...reviews}
        header={summary}
        renderItem={({ item: { user, created_at, ...review } }) => (
          <Card {...review} name={user} time={created_at} />
        )}
        mainViewStyle={styles.list}
        contentContainerStyle={styles.reviews}
      />
      <View style={styles.dock}>
        <RateButton {...rateButton} title={strings('Rate Shop')} />
      </View>
      {panels}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  reviews: { gap: 12, paddingBottom: 24 },
  summary: { alignItems: 'center', gap: 12, paddingTop: 24, paddingBottom: 12 },
  average: { fontFamily: myfonts.Medium, fontSize: 18, color: myColors.textDarkNew },
  dock: { paddingVertical: 12, backgroundColor: myColors.white },
});
