/*
 * Shows two buttons, one for each order by price, and marks the one that fits `isHighestFirst`. It
 * holds no state: a press just reports the wanted order, and the mark moves when the caller passes
 * the new value back.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '../components/buttons/Button';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface PriceTabsProps {
  isHighestFirst: boolean;
  /**
   * Also called when the marked tab is pressed, with the value it already has; a caller that minds
   * has to compare, as `MainProduct` does.
   */
  onChange: (isHighestFirst: boolean) => void;
  /** The tab for the lowest price stands before the other. */
  lowestTabFirst?: boolean;
  /** Of the marked one. */
  color?: string;
}

/** By which price a list begins. */
export const PriceTabs = ({
  isHighestFirst,
  onChange,
  lowestTabFirst = false,
  color = myColors.primary,
}: PriceTabsProps) => (
  <View style={styles.row}>
    {[!lowestTabFirst, lowestTabFirst].map((highest) => {
      // `highest` is what the tab stands for. By default the array is `[true, false]`, so the
      // highest price comes first; `lowestTabFirst` turns it into `[false, true]`. The two values
      // always differ, which makes them usable as keys.
      const isChosen = highest === isHighestFirst;
      return (
        <Button
          key={String(highest)}
          title={strings(highest ? 'highest price' : 'lowest price')}
          selected={isChosen}
          onPress={() => onChange(highest)}
          style={[styles.tab, isChosen && { borderColor: color }]}
          titleStyle={[styles.label, isChosen && { color }]}
        />
      );
    })}
  </View>
);

/**
 * `flex: 1` gives both tabs the same width whatever the length of their titles.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 16 },
  tab: {
    flex: 1,
    minHeight: 44,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  label: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimaryLight },
});
