import { PriceSlider } from './PriceSlider';
import { MAX_PRICE } from './SliderHandle';

/** An end without a number sets no limit. */
export type PriceLimits = readonly [from?: number, to?: number];

interface PriceFilterProps {
  /** Missing until a handle was moved. */
  prices?: PriceLimits;
  onChange: (prices: PriceLimits) => void;
}

/** Between which prices something is sought. */
export const PriceFilter = ({
  prices: [from = 0, to = MAX_PRICE] = [],
  onChange,
}: PriceFilterProps) => (
  <PriceSlider
    isOpenEnded
    priceRange={[from, to]}
    onChangePrice={([low, high]) =>
      // Some cost more than the slider shows.
      onChange([low, high < MAX_PRICE ? high : undefined])
    }
  />
);
