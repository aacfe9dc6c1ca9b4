/*
 * Asks for the emirates once shown and draws them as radio chips, with a second group for the
 * branches of the chosen emirate. The selection belongs to the parent: a tap goes out through
 * onSelect, and the new ids come back as props that decide which chips are checked and which
 * branches are listed. Both groups are drawn by Chips, which knows nothing of emirates or
 * branches.
 */
import { StyleSheet, View } from 'react-native';

import { Loaded } from '../../components/lists/Loaded';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { useWhiteBox } from '../../components/whiteBox';
import { strings } from '../../core/localisation/Localization';
import type { Done } from '../../core/requests/request';
import { useAnswer } from '../../core/requests/useAnswer';
import { myfonts } from '../../core/theme/myfonts';
import { myColors, useMyColors } from '../../core/theme/Theme';
import { getEmiratesWithBranch } from '../../location/locationRequests';
import type { Emirate } from '../../location/records';

interface GiftAddressEmirateProps {
  /** Asks for the emirates. Where they come without branches, there is none to choose. */
  ask?: (...done: Done<Emirate[]>) => Promise<unknown>;
  /**
   * Compared with the ids in the answer. While it is undefined, no emirate is checked and no
   * branches are offered.
   */
  selectedEmirate?: number;
  /**
   * Has a meaning only together with selectedEmirate, since the same branch id can occur under two
   * emirates.
   */
  selectedBranch?: number;
  /** Gets both. A branch need not be chosen, and another tap on an emirate takes it back. */
  onSelect: (emirateId: number, branchId?: number) => void;
}

/** Where the recipient of a gift lives. The customer is served where they were. */
export function GiftAddressEmirate({
  ask = getEmiratesWithBranch,
  selectedEmirate,
  selectedBranch,
  onSelect,
}: GiftAddressEmirateProps) {
  // Holds the state of the request. Loaded turns it into the list, or into an alert with a button
  // that asks again.
  const emirates = useAnswer(ask);

  return (
    <View style={styles.chooser}>
      <Loaded answer={emirates}>
        {(list) => {
          // Looked up on each render instead of being stored, so the branches can't lag behind the
          // chosen emirate. The result is undefined when nothing is chosen, when the id isn't in
          // the list or when the emirate came without branches, and the second group is then left
          // out.
          const branches = list.find(({ id }) => id === selectedEmirate)?.branches;
          return (
            <>
              <Chips places={list} chosen={selectedEmirate} onChoose={(id) => onSelect(id)} />
              {selectedEmirate && branches && (
                <>
                  <Text role="heading" style={styles.heading}>
                    {strings('Choose Branch')}
                  </Text>
                  <Chips
                    places={branches}
                    chosen={selectedBranch}
                    onChoose={(id) => onSelect(selectedEmirate, id)}
                  />
                </>
              )}
            </>
          );
        }}
      </Loaded>
    </View>
  );
}

interface ChipsProps {
  /**
   * Both fields are optional so that emirates and branches fit the same chips. An entry without an
   * id is skipped, one without a name is not.
   */
  places: { id?: number; name?: string }[];
  chosen?: number;
  /**
   * Gets an id that has passed the check below, so the caller never has to deal with undefined.
   */
  onChoose: (id: number) => void;
}

function Chips({ places, chosen, onChoose }: ChipsProps) {
  const box = useWhiteBox();
  const { textColorInWhiteBG: color } = useMyColors();
  return (
    <View style={styles.chips}>
      {places.map(({ id, name }) => {
        // A branch may have come without one, and could not be chosen.
        if (!id) return null;
        // An undefined choice can't match here, because entries without an id have already been
        // left out. With ids 1, 2 and 3 and a choice of 2, the second chip alone is filled.
        const isChosen = id === chosen;
        return (
          <Touchable
            key={id}
            role="radio"
            aria-checked={isChosen}
            onPress={() => onChoose(id)}
            style={[
              box,
              styles.chip,
              { borderColor: color },
              isChosen && { backgroundColor: color },
            ]}
          >
            <Text style={[styles.name, { color }, isChosen && styles.chosenName]}>{name}</Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  chooser: { gap: 16 },
  heading: { fontFamily: myfonts.Medium, fontSize: 16, color: '#171717' },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    minWidth: 46,
    minHeight: 46,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  name: { fontFamily: myfonts.Regular, fontSize: 14 },
  chosenName: { color: myColors.white },
});
