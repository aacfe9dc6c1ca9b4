/*
 * Loads the pick-up points of the current emirate, groups them, and shows the groups as an
 * accordion with one open at a time. The open group and the selected point are separate state, so
 * opening another group keeps the selection. Confirming stores nothing here: the point is handed
 * to whoever opened the sheet, as the result of closing it.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SVG } from '../../components/icons/SVG';
import { Loaded } from '../../components/lists/Loaded';
import { NoData } from '../../components/lists/NoData';
import { Text } from '../../components/Text';
import { Touchable } from '../../components/Touchable';
import { strings } from '../../core/localisation/Localization';
import { useAnswer } from '../../core/requests/useAnswer';
import { closeSheet, type SheetProps } from '../../core/routing/sheets';
import { useAppSelector } from '../../core/store/appStore';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';
import type { DeliveryPoint } from '../records';
import { ChoiceSheet } from './ChoiceSheet';
import { DeliveryPointCard } from './DeliveryPointCard';
import { getDeliveryPoints } from './deliveryRequests';
import { pointsByEmirate } from './pointsByEmirate';

/** Asks at which of the emirate's pick-up points an order is taken. */
export function DeliveryPoints({ sheetId }: SheetProps<'delivery-points'>) {
  // The name serves as the heading of a group that carries no emirate of its own.
  const { id: emirateId, name: emirateName } = useAppSelector(
    ({ address }) => address.currentEmirate,
  );
  // With no emirate id there is no request function to call, and the 0 merely fills the argument.
  const points = useAnswer(emirateId ? getDeliveryPoints : undefined, emirateId ?? 0);
  // An id rather than the group itself, because the groups are built anew on each render.
  const [expanded, setExpanded] = useState<number>();
  // Holds the very object from the list, since the cards are matched by identity.
  const [selectedPoint, setSelectedPoint] = useState<DeliveryPoint>();

  const list = (data: DeliveryPoint[]) => {
    const groups = pointsByEmirate(data);
    // Falls back to the first group when nothing was expanded yet or the id is not in the list.
    // With groups 3 and 7, undefined opens 3. Pressing the open heading sets the same id again, so
    // it stays open.
    const open = groups.find(({ id }) => id === expanded) ?? groups[0];
    return groups.map((group) => (
      <View key={group.id}>
        <Touchable
          aria-expanded={group === open}
          onPress={() => setExpanded(group.id)}
          style={styles.emirate}
        >
          <SVG source="Location" />
          <Text style={styles.emirateName}>{group.emirate ?? emirateName}</Text>
          {group === open ? (
            <ChevronUp color={myColors.primary} />
          ) : (
            <ChevronDown color={myColors.primary} />
          )}
        </Touchable>
        {group === open && (
          <View role="radiogroup" aria-label={group.emirate} style={styles.points}>
            {group.points.map((point) => (
              <DeliveryPointCard
                key={point.id}
                {...point}
                row
                checked={point === selectedPoint}
                onPress={() => setSelectedPoint(point)}
              />
            ))}
          </View>
        )}
      </View>
    ));
  };

  // The button appears once the points have loaded. It can be pressed with nothing selected, so
  // the receiver must expect selectedPoint to be undefined.
  return (
    <ChoiceSheet
      id={sheetId}
      title={strings('Select delivery point')}
      look="archedWhite"
      onConfirm={points.data && (() => closeSheet(sheetId, { selectedPoint }))}
    >
      <View style={styles.list}>
        {emirateId ? (
          <Loaded answer={points}>{(data) => (data.length ? list(data) : <NoData top />)}</Loaded>
        ) : (
          <NoData top />
        )}
      </View>
    </ChoiceSheet>
  );
}

const styles = StyleSheet.create({
  list: { minHeight: 200, gap: 12 },
  emirate: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 23,
    backgroundColor: myColors.gray8,
  },
  emirateName: { ...textStyles.title, flex: 1, color: myColors.primary },
  points: { gap: 8, marginTop: 8 },
});
