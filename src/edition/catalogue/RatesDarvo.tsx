/*
 * Gives the shared ShopReviews the card and the button of the market, and hands it the route's
 * params as they are.
 */
import { ShopReviews } from '../../catalogue/ShopReviews';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import type { VariantButtonProps } from '../../components/buttons/VariantButton';
import type { ScreenProps } from '../../core/routing/routes';
import { RatingCardDarvo } from './RatingCardDarvo';

/** What customers say of a shop of the market. */
export const RatesDarvo = ({ route }: ScreenProps<'RatesDarvo'>) => (
  <ShopReviews params={route.params} card={RatingCardDarvo} button={RateButton} />
);

/**
 * The star stands after the spread, so it wins over an icon given in the props.
 */
const RateButton = (button: VariantButtonProps) => (
  <CustomButtonDarvo {...button} iconSvgName="StarBtn" />
);
