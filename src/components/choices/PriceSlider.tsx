/*
 * Draws a price track with two handles and keeps the shown pair in its own state, so the handles
 * follow a drag even when the owner passes no range. A move runs from a handle through `change`,
 * which updates that state first and then tells the owner. The two handles bound one another: the
 * low one gets the high value as its `max`, the high one gets the low value as its `min`.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { strings } from '../../core/localisation/Localization';
import { screenWidth } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { Text } from '../Text';
import { MAX_PRICE, SliderHandle } from './SliderHandle';

export type PriceRange = readonly [low: number, high: number];

interface PriceSliderProps {
  priceRange?: PriceRange;
  onChangePrice?: (range: [low: number, high: number]) => void;
  /** The end of the scale stands for every price above it too. */
  isOpenEnded?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The column, the filled part and both handles share this length; a handle given another one would
 * leave the end of the filled part.
 */
const TRACK = screenWidth - 100;
const usualPrices: PriceRange = [3000, 7000];

/** A price range with a handle at each end. */
export function PriceSlider({
  priceRange = usualPrices,
  onChangePrice,
  isOpenEnded = false,
  style,
}: PriceSliderProps) {
  const price = usePrice();
  const { textColorInWhiteBG: color } = useMyColors();
  const [[low, high], setShown] = useState(priceRange);
  const [given, setGiven] = useState(priceRange);
  // The numbers are compared as text because an owner may build a new array on each render, and
  // comparing the arrays themselves would then set state without end. While the owner repeats the
  // same numbers, a moved handle stays where it was put.
  if (priceRange.join() !== given.join()) {
    setGiven(priceRange);
    setShown(priceRange);
  }

  const change = (next: [number, number]) => {
    setShown(next);
    onChangePrice?.(next);
  };

  const lowText = price(low);
  // Only exactly 10000 gets the plus; a given 12000 is shown as it is.
  const highText = price(isOpenEnded && high === MAX_PRICE ? `${high}+` : high);

  // A low of 2500 starts a quarter along the track, and anything above 10000 is held at its end.
  const start = Math.min(low / MAX_PRICE, 1) * TRACK;
  const end = Math.min(high / MAX_PRICE, 1) * TRACK;

  return (
    <View style={[styles.column, style]}>
      <View style={styles.slider}>
        <View style={styles.track} />
        <View style={[styles.selected, { start, width: end - start }]} />
        <SliderHandle
          label={strings('Lowest price')}
          value={low}
          text={lowText}
          trackLength={TRACK}
          max={Math.min(high, MAX_PRICE)}
          isInFront={low > MAX_PRICE / 2}
          onMove={(value) => change([value, high])}
        />
        <SliderHandle
          label={strings('Highest price')}
          value={high}
          text={highText}
          trackLength={TRACK}
          min={low}
          onMove={(value) => change([low, value])}
        />
      </View>
      <View style={styles.ends}>
        <Text style={[styles.price, { color }]}>{lowText}</Text>
        <Text style={[styles.price, { color }]}>{highText}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: TRACK, alignSelf: 'center' },
  slider: { height: 40, justifyContent: 'center' },
  track: { height: 5, borderRadius: 2.5, backgroundColor: myColors.blue2Light },
  selected: { position: 'absolute', height: 5, backgroundColor: myColors.blue2 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  price: textStyles.title,
});
