import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ScrollView } from 'react-native-actions-sheet';

import { PrimaryButton } from '../../components/buttons/PrimaryButton';
import { BottomSheet, type SheetLook } from '../../components/modals/BottomSheet';
import { Text } from '../../components/Text';
import { strings } from '../../core/localisation/Localization';
import type { SheetId } from '../../core/routing/sheets';
import { myfonts } from '../../core/theme/myfonts';
import { screenHeight } from '../../core/theme/sizing';
import { textStyles } from '../../core/theme/textStyles';
import { myColors } from '../../core/theme/Theme';

interface ChoiceSheetProps {
  id: SheetId;
  title: string;
  look?: SheetLook;
  /** Without it there is nothing to confirm yet. */
  onConfirm?: () => void;
  /** What is to be confirmed is still on its way. */
  waiting?: boolean;
  children: ReactNode;
}

/** A sheet that takes a choice. However long it is, its button stays in reach. */
export const ChoiceSheet = ({
  id,
  title,
  look,
  onConfirm,
  waiting,
  children,
}: ChoiceSheetProps) => (
  <BottomSheet id={id} label={title} look={look} style={styles.sheet}>
    <Text role="heading" style={[styles.title, look === 'archedWhite' && styles.archedTitle]}>
      {title}
    </Text>
    <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {onConfirm && (
      <View style={styles.foot}>
        <PrimaryButton title={strings('Confirm')} loading={waiting} onPress={onConfirm} />
      </View>
    )}
  </BottomSheet>
);

const styles = StyleSheet.create({
  sheet: { paddingVertical: 16 },
  title: { ...textStyles.heading, paddingHorizontal: 16 },
  archedTitle: {
    paddingTop: 24,
    fontFamily: myfonts.Bold,
    fontSize: 20,
    lineHeight: 26,
    textAlign: 'center',
  },
  scroll: {
    // Less than the title, the button and what stays free above a sheet.
    maxHeight: screenHeight - 200,
    marginVertical: 8,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: myColors.borderLine,
  },
  content: { gap: 16, paddingHorizontal: 16, paddingVertical: 16 },
  foot: { paddingHorizontal: 16 },
});
