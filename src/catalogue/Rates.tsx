import { Image, StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { List } from '../components/lists/List';
import { PngImages } from '../components/PngImages';
import { Stars } from '../components/Stars';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routes';
import { useWhileHere } from '../core/server';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { defultStyles, myColors } from '../core/theme/Theme';
import { useTitle } from '../core/useTitle';
import { RatingCard } from './RatingCard';
import { useShopReviews } from './useShopReviews';

/** What customers say of a shop. */
export function Rates({ route }: ScreenProps<'Rates'>) {
  const { shopId } = route.params;
  const { rating = 0, shop } = useWhileHere(route.params) ?? {};
  const { reviews, timesRated, rateButton, panels } = useShopReviews({ shopId, shop });
  useTitle(strings('Reviews'));

  const summary = (
    <View style={styles.summary}>
      <Stars rating={rating} />
      <Text style={styles.average}>{`${strings('Rating')} ${rating.toFixed(1)}`}</Text>
    </View>
  );

  return (
    <View style={defultStyles.containerNew}>
      <List
        key={timesRated}
        {...reviews}
        header={summary}
        renderItem={({ item: { user, created_at, ...review } }) => (
          <RatingCard {...review} name={user} time={created_at} imageSource={PngImages.avatar} />
        )}
        mainViewStyle={styles.list}
        contentContainerStyle={styles.reviews}
      />
      <View style={styles.dock}>
        <CustomButton
          {...rateButton}
          title={strings('Rate Shop')}
          before={<Image source={PngImages.fullStar} style={styles.star} />}
          style={styles.button}
        />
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
  star: { width: 20, height: 20, marginEnd: 8 },
  button: { width: screenWidth - 32 },
});
