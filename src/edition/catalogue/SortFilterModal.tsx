import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { PriceTabs } from '../../catalogue/PriceTabs';
import { CustomButtonDarvo } from '../../components/buttons/CustomButtonDarvo';
import { BottomPanel } from '../../components/modals/BottomPanel';
import { strings } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';

interface SortFilterModalProps {
  isVisible: boolean;
  /** Whether the highest price comes first at the start. */
  sortByPriceUp?: boolean;
  onClose: () => void;
  /** Gets the choice; the caller hides the panel. */
  onDone: (isLowestFirst: boolean) => void;
}

/** Orders a list by price. It keeps the choice while it is hidden. */
export function SortFilterModal({
  isVisible,
  sortByPriceUp = false,
  onClose,
  onDone,
}: SortFilterModalProps) {
  const [isHighestFirst, setIsHighestFirst] = useState(sortByPriceUp);
  return (
    <BottomPanel isVisible={isVisible} title={strings('Filter')} onClose={onClose}>
      <View style={styles.content}>
        <PriceTabs
          isHighestFirst={isHighestFirst}
          onChange={setIsHighestFirst}
          color={myColors.blue2}
        />
        <CustomButtonDarvo
          title={strings('filter results')}
          onPress={() => onDone(!isHighestFirst)}
        />
      </View>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({ content: { gap: 24, paddingVertical: 24 } });
