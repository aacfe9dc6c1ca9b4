/*
 * Offers entries as radio buttons in a bottom panel and hands over the marked one when the button
 * below is pressed. Marking an entry changes nothing but the state in here; the caller hears of it
 * through `onPressFilter`. Neither handing over nor closing changes `isVisible`, which belongs to
 * the caller.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';

import { CustomButton } from '../components/buttons/CustomButton';
import type { Tab } from '../components/choices/TabRow';
import { NoData } from '../components/lists/NoData';
import { BottomPanel } from '../components/modals/BottomPanel';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';

interface FilterModalProps {
  isVisible: boolean;
  filterTitle?: string;
  /**
   * Left out, it counts as an empty list, and the panel shows `NoData` in place of the rows.
   */
  filterData?: readonly Tab[];
  /** Without it nothing can be handed over. */
  filterButtonTitle?: string;
  /**
   * Gets the whole entry and not just its id. It is called from the button alone, which is drawn
   * once something is picked, so `picked` is never undefined here.
   */
  onPressFilter?: (picked: Tab) => void;
  onClose?: () => void;
}

/** A list from which one entry is picked. It keeps the pick while it is hidden. */
export function FilterModal({
  isVisible,
  filterTitle,
  filterData = [],
  filterButtonTitle,
  onPressFilter,
  onClose,
}: FilterModalProps) {
  // Undefined until the first press. A press on another row replaces the pick, and no press in
  // here takes it back to undefined.
  const [picked, setPicked] = useState<Tab>();

  return (
    <BottomPanel isVisible={isVisible} title={filterTitle} onClose={onClose}>
      <ScrollView role="radiogroup" contentContainerStyle={styles.rows}>
        {filterData.length === 0 && <NoData />}
        {filterData.map((entry) => {
          // Ids are compared and not objects, so the mark survives when the caller passes a
          // freshly built array with the same entries.
          const isPicked = entry.id === picked?.id;
          const color = isPicked ? myColors.primary : myColors.textPrimaryLight;
          const RadioIcon = isPicked ? CircleDot : Circle;
          return (
            <Touchable
              key={entry.id}
              role="radio"
              aria-checked={isPicked}
              onPress={() => setPicked(entry)}
              style={[styles.row, isPicked && { borderColor: color }]}
            >
              <Text style={[styles.name, { color }]}>{entry.name}</Text>
              <RadioIcon size={20} color={isPicked ? color : myColors.cardBorder} />
            </Touchable>
          );
        })}
      </ScrollView>
      {!!filterButtonTitle && picked && (
        <CustomButton
          title={filterButtonTitle}
          onPress={() => onPressFilter?.(picked)}
          style={styles.button}
        />
      )}
    </BottomPanel>
  );
}

/**
 * The radius of 26 is half the smallest height of 52, which makes the ends of a one-line row full
 * half circles. A long name shrinks and wraps, so the icon keeps its room.
 */
const styles = StyleSheet.create({
  rows: { gap: 12, padding: 20 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 26,
  },
  name: { flexShrink: 1, fontFamily: myfonts.Regular, fontSize: 16 },
  button: { marginVertical: 16 },
});
