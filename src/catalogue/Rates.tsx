/*
 * Gives `ShopReviews` the look of this section: a card with a fixed avatar and a button with a
 * star. Loading the reviews and rating the shop are left to `ShopReviews`, which fills in the
 * props of both.
 */
import { Image, StyleSheet } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import type { VariantButtonProps } from '../components/buttons/VariantButton';
import { PngImages } from '../components/PngImages';
import type { ScreenProps } from '../core/routing/routes';
import { screenWidth } from '../core/theme/sizing';
import { RatingCard, type RatingCardProps } from './RatingCard';
import { ShopReviews } from './ShopReviews';

/** What customers say of a shop of the meat section. */
export const Rates = ({ route }: ScreenProps<'Rates'>) => (
  <ShopReviews params={route.params} card={ReviewCard} button={RateButton} />
);

/**
 * Declared outside `Rates`, as is `RateButton`: a component made anew on each render would be a
 * new type to React and lose its state. `imageSource` follows the spread and so replaces any
 * picture of the review.
 */
const ReviewCard = (review: RatingCardProps) => (
  <RatingCard {...review} imageSource={PngImages.avatar} />
);

const RateButton = (button: VariantButtonProps) => (
  <CustomButton
    {...button}
    before={<Image source={PngImages.fullStar} style={styles.star} />}
    style={styles.button}
  />
);

/**
 * The button is 358 wide on a screen of 390. `marginEnd` keeps the star off the title in both
 * reading directions.
 */
const styles = StyleSheet.create({
  star: { width: 20, height: 20, marginEnd: 8 },
  button: { width: screenWidth - 32 },
});
