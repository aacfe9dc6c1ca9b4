/*
 * Loads the promo codes for the cart that the route may name, and lays them out as tickets in two
 * columns. A press on a ticket puts its code into the store and goes back, so the choice travels
 * through the store and not through route params. An entry without a code draws nothing.
 */
import { StyleSheet } from 'react-native';

import { asList } from '../components/lists/asList';
import { ItemList } from '../components/lists/ItemList';
import { joinParts } from '../core/localisation/joinParts';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ScreenProps } from '../core/routing/routes';
import { useTitle } from '../core/routing/useTitle';
import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import { screenWidth } from '../core/theme/sizing';
import { ActivatedCopon } from './ActivatedCopon';
import { getAvailablePromocodes } from './checkoutRequests';
import type { PromoCode } from './records';

/** The codes on offer. The chosen one waits for the next page that has a field for it. */
export function CouponsList({ navigation, route }: ScreenProps<'CouponsList'>) {
  const codes = useAnswer(getAvailablePromocodes, route.params?.cartId);
  useTitle(strings('Promocodes'));

  const choose = (code: string) => {
    // Dispatched before going back, so the code is already in the store when the page below shows
    // again.
    dispatch({ type: SessionActionTypes.SET_SELECTED_COUPON, data: code });
    navigation.goBack();
  };

  return (
    <ItemList
      {...asList(codes)}
      numColumns={2}
      renderItem={({ item }) =>
        item.code ? (
          <ActivatedCopon
            noDelete
            coponText={item.code}
            coponDate={discountText(item)}
            onPress={() => choose(item.code!)}
            style={styles.ticket}
          />
        ) : null
      }
      columnWrapperStyle={styles.row}
      contentContainerStyle={styles.tickets}
    />
  );
}

/**
 * The percentage wins when both are given: 15 ends in "15%", while a percentage of 0 or none falls
 * through to the value.
 */
const discountText = ({ percentage, value }: PromoCode) =>
  percentage
    ? joinParts([strings('Discount Percentage'), `${percentage}%`], ' ')
    : joinParts([strings('Discount Value'), value], ' ');

const GAP = 10;
/**
 * Two tickets share the width with three gaps, one at each edge and one between them: a screen of
 * 390 gives (390 - 30) / 2 = 180 each.
 */
const styles = StyleSheet.create({
  tickets: { gap: GAP, padding: GAP },
  row: { gap: GAP },
  ticket: { width: (screenWidth - 3 * GAP) / 2, minHeight: 80 },
});
