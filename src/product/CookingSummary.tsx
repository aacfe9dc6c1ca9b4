/*
 * Draws the confirmed cooking choice: the restaurant with its package, then the extra people and
 * the extra plates. It holds no state; a counter's new value goes back through onChange, and the
 * info that then comes in sets both count and price. The two counters are drawn by Extra, which
 * knows nothing of restaurants and works from a title, a price and a count. The change button
 * leaves info alone and hands over to the caller.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Counter } from '../components/choices/Counter';
import { Picture } from '../components/Picture';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors, useMyColors } from '../core/theme/Theme';
import { usePrice } from '../core/usePrice';
import { personsPrice, platesPrice, type ResturantInfo } from './choices';
import { IncludedPlates } from './IncludedPlates';

interface CookingSummaryProps {
  info: ResturantInfo;
  /**
   * Gets only the changed key, so the caller has to lay it over the info it holds.
   */
  onChange: (change: Partial<ResturantInfo>) => void;
  /** Chooses another restaurant or package. */
  onChangeResturant: () => void;
}

/** Who cooks a product and how, and for how many persons and plates on top. */
export function CookingSummary({ info, onChange, onChangeResturant }: CookingSummaryProps) {
  const priceText = usePrice();
  // The colour comes from a hook, so it is added during render and cannot stand in the style
  // sheet, which is built once on load.
  const priceColor = { color: useMyColors().textColorInWhiteBG };
  const { choosenResturant, resturantPackage, numberOfPresons, numberOfPlates } = info;

  // A package without a price is formatted as 0, so its line is not left empty.
  return (
    <View style={styles.boxes}>
      <View style={[styles.box, styles.resturant]}>
        <Picture uri={choosenResturant.image} contentFit="cover" style={styles.picture} />
        <View style={styles.texts}>
          <View style={[styles.row, styles.head]}>
            <Text style={styles.name}>{choosenResturant.name}</Text>
            <Touchable small onPress={onChangeResturant} style={styles.change}>
              <Image source={PngImages.Change} style={styles.changeIcon} />
              <Text style={styles.changeText}>{strings('Change Restorant')}</Text>
            </Touchable>
          </View>
          <Text style={styles.package}>{resturantPackage.name}</Text>
          <Text style={[styles.price, priceColor]}>
            {priceText(resturantPackage.price || 0, '+')}
          </Text>
        </View>
      </View>
      <View style={styles.box}>
        <IncludedPlates {...resturantPackage} />
        <Extra
          title={strings('The Number Of Additional People')}
          price={personsPrice(info)}
          count={numberOfPresons}
          onChange={(count) => onChange({ numberOfPresons: count })}
        />
      </View>
      <View style={styles.box}>
        <Extra
          title={strings('Additional Number Of Plates')}
          price={platesPrice(info)}
          count={numberOfPlates}
          onChange={(count) => onChange({ numberOfPlates: count })}
        />
      </View>
    </View>
  );
}

interface ExtraProps {
  title: string;
  /**
   * For NaN the price text stays empty and the counter is still drawn; 0 is shown as a price.
   */
  price: number;
  count: number;
  /**
   * Gets the new count itself, not a difference, as the caller stores it unchanged.
   */
  onChange: (count: number) => void;
}

function Extra({ title, price, count, onChange }: ExtraProps) {
  const priceText = usePrice();
  const { textColorInWhiteBG: color } = useMyColors();
  // The title is also the counter's label, which tells the two counters apart for a screen reader;
  // the tests find their buttons by it, as in 'Increase, Additional Number Of Plates'.
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.row, styles.extra]}>
        <Text style={[styles.price, { color }]}>{!Number.isNaN(price) && priceText(price)}</Text>
        <Counter countSize="small" label={title} count={count} onChangeCount={onChange} />
      </View>
    </>
  );
}

/**
 * The auto margin pushes the change button to the far end, also when it has wrapped onto a line of
 * its own.
 */
const styles = StyleSheet.create({
  boxes: { gap: 8, padding: 8 },
  box: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: myColors.gray7 },
  resturant: { flexDirection: 'row', gap: 12, padding: 8 },
  picture: { width: 100, height: 71, borderRadius: 6 },
  texts: { flex: 1, gap: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  // Beside a long name there is no room for the button.
  head: { flexWrap: 'wrap' },
  extra: { alignItems: 'center' },
  name: { flexShrink: 1, fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  change: { flexDirection: 'row', alignItems: 'center', gap: 4, marginStart: 'auto' },
  changeIcon: { width: 14, height: 14, resizeMode: 'contain' },
  changeText: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.red },
  package: { fontFamily: myfonts.Regular, fontSize: 14, color: myColors.textPrimary },
  title: { fontFamily: myfonts.Medium, fontSize: 14, color: myColors.textDarkNew },
  price: { fontFamily: myfonts.Medium, fontSize: 14 },
});
