import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';

import { myfonts } from '../../core/theme/myfonts';
import { h, w } from '../../core/theme/sizing';
import { myColors } from '../../core/theme/Theme';
import { usePrice } from '../../core/usePrice';
import { FieldTitle } from '../FieldTitle';
import { IconOrPicture } from '../IconOrPicture';
import { NoData } from '../lists/NoData';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface Choice {
  id: number | string;
  name?: string;
  /** Shown for want of a name. */
  value?: string;
  price?: number | string;
  iconSvgName?: string;
  imageUri?: string;
}

/** A single choice reports one entry, or nothing when it was cleared; the other a list. */
type Reports<Entry> =
  | { singleChoice: true; onChooseCard?: (chosen: Entry | undefined) => void }
  | { singleChoice?: false; onChooseCard?: (chosen: Entry[]) => void };

type ChooseItemListProps<Entry> = Reports<Entry> & {
  data?: readonly Entry[];
  /** What is chosen. The marks follow it, so a caller that ignores a report keeps its mark. */
  choosenCards?: Entry | readonly Entry[] | null;
  title?: string;
  descriptopn?: string;
  /** Stands above the whole list. */
  headerTitle?: string;
  isRequired?: boolean;
  /** Shows the bar with the title, which opens and closes the list. */
  canCompress?: boolean;
  /** Starts closed, and closes after a single choice. */
  autoClosed?: boolean;
  style?: StyleProp<ViewStyle>;
};

const listOf = <Entry,>(chosen: Entry | readonly Entry[] | null | undefined): readonly Entry[] => {
  if (chosen == null) return [];
  return Array.isArray(chosen) ? chosen : [chosen as Entry];
};

/** A list that opens and closes, in which one entry or several are chosen. */
export function ChooseItemList<Entry extends Choice>({
  data = [],
  choosenCards,
  title,
  descriptopn,
  headerTitle,
  isRequired,
  canCompress = true,
  autoClosed = false,
  style,
  ...reports
}: ChooseItemListProps<Entry>) {
  const [isClosed, setIsClosed] = useState(autoClosed);
  const [own, setOwn] = useState(() => listOf(choosenCards));
  const chosen = choosenCards === undefined ? own : listOf(choosenCards);

  const report = (next: readonly Entry[]) => {
    if (reports.singleChoice) reports.onChooseCard?.(next[0]);
    else reports.onChooseCard?.([...next]);
  };

  const reportFirst = useEffectEvent(() => {
    if (chosen.length > 0) report(chosen);
  });
  useEffect(() => reportFirst(), []);

  const choose = (entry: Entry) => {
    const others = chosen.filter(({ id }) => id !== entry.id);
    const wasChosen = others.length < chosen.length;
    const kept = reports.singleChoice ? [] : others;
    const next = wasChosen ? kept : [...kept, entry];
    setOwn(next);
    report(next);
    if (reports.singleChoice && autoClosed) setIsClosed(true);
  };

  const Chevron = isClosed ? ChevronDown : ChevronUp;

  return (
    <View style={style}>
      <FieldTitle title={headerTitle} required={isRequired} width={w(335)} />
      {canCompress && (
        <Touchable
          label={title}
          aria-expanded={!isClosed}
          onPress={() => setIsClosed(!isClosed)}
          style={styles.bar}
        >
          <Text style={styles.title}>{title}</Text>
          <Chevron size={24} color={myColors.black} />
        </Touchable>
      )}
      {!isClosed && (
        <>
          {!!descriptopn && <Text style={styles.description}>{descriptopn}</Text>}
          {data.length === 0 && <NoData top />}
          {data.map((entry) => (
            <Row
              key={entry.id}
              entry={entry}
              isSingle={!!reports.singleChoice}
              isChosen={chosen.some(({ id }) => id === entry.id)}
              onPress={() => choose(entry)}
            />
          ))}
        </>
      )}
    </View>
  );
}

interface RowProps {
  entry: Choice;
  isSingle: boolean;
  isChosen: boolean;
  onPress: () => void;
}

function Row({ entry, isSingle, isChosen, onPress }: RowProps) {
  const priceText = usePrice();
  const { name, value, price, iconSvgName, imageUri } = entry;

  return (
    <Touchable
      role={isSingle ? 'radio' : 'checkbox'}
      aria-checked={isChosen}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.mark, isChosen && styles.marked]} />
      <Text style={[styles.name, isChosen && styles.chosenName]}>{name || value}</Text>
      <IconOrPicture iconSvgName={iconSvgName} imageUri={imageUri} size={17} />
      {!!price && <Text style={styles.price}>{priceText(price)}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: w(335),
    minHeight: h(58),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'center',
    paddingHorizontal: 16,
    borderRadius: 15,
    backgroundColor: myColors.gray1,
  },
  title: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 16, color: myColors.black },
  description: {
    marginTop: 8,
    marginHorizontal: 16,
    fontFamily: myfonts.Light,
    fontSize: 14,
    color: myColors.textPrimaryLight,
  },
  row: {
    width: w(335),
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  mark: { width: 20, height: 20, borderRadius: 10, backgroundColor: myColors.cardBorder },
  marked: { backgroundColor: myColors.primary },
  name: { flex: 1, fontFamily: myfonts.Regular, fontSize: 16, color: myColors.black },
  chosenName: { color: myColors.primary },
  price: { fontFamily: myfonts.Medium, fontSize: 16, color: myColors.black },
});
