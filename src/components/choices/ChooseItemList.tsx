import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { h, w } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import { moveFocus } from '../../platform/moveFocus';
import { FieldTitle } from '../FieldTitle';
import { Text } from '../Text';
import { Touchable } from '../Touchable';
import { ChoiceRows, type Choice } from './ChoiceRows';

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
  const bar = useRef<View>(null);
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

  const choose = (next: Entry[]) => {
    setOwn(next);
    report(next);
    if (reports.singleChoice && autoClosed) {
      setIsClosed(true);
      moveFocus(bar.current);
    }
  };

  const Chevron = isClosed ? ChevronDown : ChevronUp;

  return (
    <View style={[styles.list, style]}>
      <FieldTitle title={headerTitle} required={isRequired} width={w(335)} />
      {canCompress && (
        <Touchable
          ref={bar}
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
          <ChoiceRows
            data={data}
            chosen={chosen}
            isSingle={reports.singleChoice}
            onChoose={choose}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { width: w(335), alignSelf: 'center' },
  bar: {
    minHeight: h(58),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderRadius: 15,
    backgroundColor: myColors.gray1,
  },
  title: { ...textStyles.row, flexShrink: 1 },
  description: { ...textStyles.detail, marginTop: 8, marginHorizontal: 16 },
});
