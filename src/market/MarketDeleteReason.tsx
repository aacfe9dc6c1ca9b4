import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-actions-sheet';

import { CloseButton } from '../components/buttons/CloseButton';
import { CustomButton } from '../components/buttons/CustomButton';
import { SVG } from '../components/icons/SVG';
import { BottomSheet } from '../components/modals/BottomSheet';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { closeSheet, type SheetProps } from '../core/sheets';
import { myfonts } from '../core/theme/myfonts';
import { screenHeight, screenWidth, w } from '../core/theme/sizing';
import { darvoMyColors, myColors, useMyColors } from '../core/theme/Theme';
import { getCancelReasons } from './adRequests';
import type { CancelReason } from './records';

/** Asks why an ad is removed, with the reasons that the server offers. */
export function MarketDeleteReason({ sheetId }: SheetProps<'market-delete-reason'>) {
  const { primary } = useMyColors();
  const [reasons, setReasons] = useState<CancelReason[]>([]);
  const [chosen, setChosen] = useState<CancelReason['id'] | []>([]);
  const close = () => closeSheet(sheetId);

  useEffect(() => {
    // Without a list the answer counts as a failure.
    getCancelReasons(({ data }) => setReasons([...data]));
  }, []);

  return (
    <BottomSheet id={sheetId} label={strings('Reason for removal')} look="grey">
      <View style={styles.header}>
        <Text role="heading" style={styles.title}>
          {strings('Reason for removal')}
        </Text>
        <CloseButton onPress={close} />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.rows}>
        {reasons.map(({ id, reason }) => {
          const isChosen = id === chosen;
          return (
            <Touchable
              key={id}
              aria-selected={isChosen}
              onPress={() => setChosen(id)}
              style={styles.row}
            >
              <Text style={[styles.reason, isChosen && styles.chosen]}>{reason}</Text>
              {isChosen && <SVG source="Check2" color={darvoMyColors.blue2} />}
            </Touchable>
          );
        })}
        <View style={styles.buttons}>
          <CustomButton
            title={strings('done')}
            color="#474656"
            onPress={() => closeSheet(sheetId, chosen)}
            style={[styles.button, { backgroundColor: primary }]}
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
  reason: {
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
