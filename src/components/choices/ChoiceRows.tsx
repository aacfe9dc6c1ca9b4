/*
 * Renders entries as rows of radio buttons or checkboxes and reports the complete new choice after
 * a tap. ChoiceRows holds no state: it compares the entries with the chosen ones, and a mark
 * changes once the caller passes the new list back. Row only draws, and decides which mark and
 * prices an entry gets.
 */
import { Image, StyleSheet, View } from 'react-native';

import { textStyles } from '../../core/theme/textStyles';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { IconOrPicture } from '../IconOrPicture';
import { NoData } from '../lists/NoData';
import { OldPrice } from '../OldPrice';
import { PngImages } from '../PngImages';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { withSwitched } from './withSwitched';

/**
 * The id identifies an entry and must be unique within the list, as it is also the React key.
 */
export interface Choice {
  id: number | string;
  name?: string;
  /** Shown for want of a name. */
  value?: string;
  price?: number | string;
  old_price?: number | string;
  iconSvgName?: string;
  imageUri?: string;
}

/**
 * Chosen entries may be other objects than those in data, since they are matched by id.
 */
interface ChoiceRowsProps<Entry> {
  data: readonly Entry[];
  chosen: readonly Entry[];
  /** One entry at most is chosen, which another tap clears. */
  isSingle?: boolean;
  /** What can be left out: with ticks instead of dots, and without prices. */
  areParts?: boolean;
  /** The prices come on top of another one. */
  isSurcharge?: boolean;
  onChoose: (chosen: Entry[]) => void;
}

/** Entries below each other, of which one or several are chosen. */
export const ChoiceRows = <Entry extends Choice>({
  data,
  chosen,
  isSingle = false,
  areParts = false,
  isSurcharge = false,
  onChoose,
}: ChoiceRowsProps<Entry>) => {
  // An empty list shows the notice for missing data instead of rows.
  if (!data.length) return <NoData top />;
  return data.map((entry, index) => {
    // The comparison is strict: an id of 3 does not match an id of "3".
    const isChosen = chosen.some(({ id }) => id === entry.id);
    const choose = () => {
      // With entry A chosen, a tap on A reports an empty list and a tap on B reports B alone. With
      // several allowed, withSwitched works out the next list from the present one.
      if (isSingle) onChoose(isChosen ? [] : [entry]);
      else onChoose(withSwitched(chosen, entry));
    };
    return (
      <Row
        key={entry.id}
        entry={entry}
        isFirst={index === 0}
        isSingle={isSingle}
        areParts={areParts}
        isSurcharge={isSurcharge}
        isChosen={isChosen}
        onPress={choose}
      />
    );
  });
};

interface RowProps {
  entry: Choice;
  isFirst: boolean;
  isSingle: boolean;
  areParts: boolean;
  isSurcharge: boolean;
  isChosen: boolean;
  onPress: () => void;
}

/**
 * The chosen colour comes from a hook, so it is added inline and not in the style sheet.
 */
function Row({ entry, isFirst, isSingle, areParts, isSurcharge, isChosen, onPress }: RowProps) {
  const priceText = usePrice();
  const { textColorInWhiteBG: chosenColor } = useMyColors();
  const { name, value, price, old_price, iconSvgName, imageUri } = entry;
  // A surcharge is always shown: a missing price or 0 is formatted as 0 with a plus sign.
  // Otherwise a price of 0 is left out, and so is any price of a part.
  const showsPrice = isSurcharge || (!areParts && !!price);

  return (
    <Touchable
      role={isSingle ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, !isFirst && styles.line]}
    >
      {areParts ? (
        <Image source={isChosen ? PngImages.Checkbox : PngImages.CheckboxOff} style={styles.tick} />
      ) : (
        <View style={[styles.mark, isChosen && { backgroundColor: chosenColor }]} />
      )}
      <Text style={[styles.name, isChosen && !areParts && { color: chosenColor }]}>
        {name || value}
      </Text>
      <IconOrPicture iconSvgName={iconSvgName} imageUri={imageUri} size={17} />
      <View style={styles.prices}>
        {showsPrice && (
          <Text style={styles.price}>{priceText(price ?? 0, isSurcharge ? '+' : '')}</Text>
        )}
        {!!old_price && <OldPrice price={old_price} style={styles.oldPrice} />}
      </View>
    </Touchable>
  );
}

/**
 * The dividing line is the top border of a row, which the first row goes without.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: myColors.cardBorder },
  mark: { width: 20, height: 20, borderRadius: 10, backgroundColor: myColors.cardBorder },
  tick: { width: 20, height: 20, resizeMode: 'contain' },
  name: { ...textStyles.row, flex: 1 },
  prices: { alignItems: 'flex-end' },
  price: textStyles.title,
  oldPrice: { fontSize: 13, lineHeight: 17, color: myColors.red },
});
