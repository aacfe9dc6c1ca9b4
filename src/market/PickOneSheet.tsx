/*
 * A bottom sheet that lists entries as radio rows and keeps the choice to itself until it is
 * confirmed. Pressing a row changes only local state; "done" passes that state to the caller,
 * while the close and cancel buttons shut the sheet and call nothing else. The rows depend on the
 * loaded answer, but the buttons stand outside it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-actions-sheet';

import { CloseButton } from '../components/buttons/CloseButton';
import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { Loaded } from '../components/lists/Loaded';
import { BottomSheet } from '../components/modals/BottomSheet';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import type { Answer } from '../core/requests/useAnswer';
import { closeSheet, type SheetId } from '../core/routing/sheets';
import { myfonts } from '../core/theme/myfonts';
import { screenHeight, screenWidth, w } from '../core/theme/sizing';
import { darvoMyColors, myColors, useMyColors } from '../core/theme/Theme';

interface PickOneSheetProps<Entry> {
  sheetId: SheetId;
  title: string;
  entries: Answer<Entry[]>;
  textOf: (entry: Entry) => string | undefined;
  /** What is chosen when the sheet opens. */
  chosenId?: number;
  /**
   * When true, "done" stays disabled until something is chosen. Otherwise the sheet can be
   * confirmed without a choice, and onDone then gets undefined.
   */
  isRequired?: boolean;
  /**
   * Pressing "done" calls this and does not close the sheet, so closing it after a choice is up to
   * the caller.
   */
  onDone: (chosenId?: number) => void;
}

/** Asks for one of the entries that the server offers. */
export function PickOneSheet<Entry extends { id: number }>({
  sheetId,
  title,
  entries,
  textOf,
  chosenId,
  isRequired = false,
  onDone,
}: PickOneSheetProps<Entry>) {
  const { primary } = useMyColors();
  // chosenId counts only on the first render, as useState ignores later values. A caller that
  // changes it while the sheet is mounted won't move the mark.
  const [chosen, setChosen] = useState(chosenId);
  const close = () => closeSheet(sheetId);
  // Loading blocks "done" even if a choice was passed in. With chosenId 3 and isRequired, the
  // button is off while the entries load and on afterwards, without any press.
  const isLacking = entries.loading || (isRequired && chosen === undefined);

  return (
    <BottomSheet id={sheetId} label={title} look="grey">
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <CloseButton onPress={close} />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.rows}>
        <Loaded answer={entries}>
          {(offered) =>
            offered.map((entry) => {
              // A row can be chosen but not unchosen, since pressing it again sets the same id. A
              // chosenId that matches no entry marks no row, yet "done" still hands it on.
              const isChosen = entry.id === chosen;
              return (
                <Touchable
                  key={entry.id}
                  role="radio"
                  aria-checked={isChosen}
                  onPress={() => setChosen(entry.id)}
                  style={styles.row}
                >
                  <Text style={[styles.text, isChosen && styles.chosen]}>{textOf(entry)}</Text>
                  {isChosen && <SVG source="Check2" color={darvoMyColors.blue2} />}
                </Touchable>
              );
            })
          }
        </Loaded>
        <View style={styles.buttons}>
          <CustomButton
            title={strings('done')}
            color="#474656"
            disabled={isLacking}
            onPress={() => onDone(chosen)}
            style={[styles.button, { backgroundColor: isLacking ? myColors.gray7 : primary }]}
          />
          <CustomButton
            title={strings('cancel')}
            color="#000000"
            onPress={close}
            style={[styles.button, styles.cancel]}
          />
        </View>
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * The row width leaves room for the horizontal padding of 20 on either side: a screen 390 wide
 * gives rows of 350. The two must change together.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 20,
  },
  title: { flexShrink: 1, fontFamily: myfonts.Medium, fontSize: 18, color: '#171717' },
  scroll: { maxHeight: screenHeight * 0.7 },
  rows: { gap: 10, paddingHorizontal: 20, paddingBottom: 20 },
  row: {
    width: screenWidth - 40,
    minHeight: w(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    borderRadius: 5,
    backgroundColor: '#FFFFFF',
  },
  text: {
    flexShrink: 1,
    fontFamily: myfonts.Regular,
    fontSize: 14,
    color: myColors.textPrimaryLight,
  },
  chosen: { color: darvoMyColors.blue2 },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 10 },
  button: { flex: 1, minWidth: 0, borderRadius: 15 },
  cancel: { borderWidth: 0.5, borderColor: '#000000', backgroundColor: '#FFFFFF' },
});
