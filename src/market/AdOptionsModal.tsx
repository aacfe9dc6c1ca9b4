/*
 * Lists editing, removing and marking as sold in a panel at the bottom. The panel changes nothing
 * itself: a press asks the parent to close it and then calls one of the parent's two callbacks.
 * Visibility and the sold state come in as props, so the parent has to update them.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { BottomPanel } from '../components/modals/BottomPanel';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { textStyles } from '../core/theme/textStyles';

interface AdOptionsModalProps {
  isVisible: boolean;
  /**
   * Takes away the row for marking as sold, as an ad that is sold already has no use for it. The
   * other two rows stay.
   */
  isSold: boolean;
  onClose: () => void;
  editeAd: () => void;
  changeAdStatus: (change: 'DELETE' | 'SOLD') => void;
}

/** What owners can do with their ad. Each choice closes the panel. */
export function AdOptionsModal({
  isVisible,
  isSold,
  onClose,
  editeAd,
  changeAdStatus,
}: AdOptionsModalProps) {
  // Builds a handler during rendering and runs nothing until the press. For the second row, a
  // press calls onClose and then changeAdStatus with DELETE. The order matters if the action opens
  // a page or a question of its own, which would otherwise start with this panel still open.
  const closing = (action: () => void) => () => {
    onClose();
    action();
  };
  return (
    <BottomPanel isVisible={isVisible} title={strings('Options')} onClose={onClose}>
      <View style={styles.rows}>
        <Touchable onPress={closing(editeAd)} style={styles.row}>
          <SVG source="Pin" width={20} height={20} />
          <Text style={textStyles.row}>{strings('Edit the ad')}</Text>
        </Touchable>
        <Touchable onPress={closing(() => changeAdStatus('DELETE'))} style={styles.row}>
          <SVG source="Delete" width={20} height={20} />
          <Text style={textStyles.row}>{strings('remove ad')}</Text>
        </Touchable>
        {!isSold && (
          <Touchable onPress={closing(() => changeAdStatus('SOLD'))} style={styles.row}>
            <SVG source="Check2" width={20} height={20} />
            <Text style={textStyles.row}>
              {strings('Change the ad to')} <Text style={styles.sold}>{strings('Sold')}</Text>
            </Text>
          </Touchable>
        )}
      </View>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 20, paddingVertical: 8 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12 },
  sold: { fontFamily: myfonts.SemiBold },
});
