import { useState } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { myColors } from '../core/theme/Theme';
import { FilterModal } from './FilterModal';

export interface Tab {
  id: number;
  name?: string;
}

/** The tabs that stand before those of the entries, by the ids under which they are reported. */
export const ALL = 0;
export const BEST_SELLING = -1;

interface DepartmentTabsProps {
  data: readonly Tab[];
  choosenCard?: Tab;
  onChooseCard?: (tab: Tab) => void;
  noFilter?: boolean;
  showAll?: boolean;
  showBestSelling?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A row of tabs, which its owner marks; without entries there is none. */
export function DepartmentTabs({
  data,
  choosenCard,
  onChooseCard,
  noFilter = false,
  showAll = false,
  showBestSelling = false,
  style,
}: DepartmentTabsProps) {
  const [isFiltering, setIsFiltering] = useState(false);
  if (!data.length) return null;

  const tabs = [
    ...(showAll ? [{ id: ALL, name: strings('All') }] : []),
    ...(showBestSelling ? [{ id: BEST_SELLING, name: strings('Best Selling') }] : []),
    ...data,
  ];

  return (
    <View style={[styles.strip, style]}>
      <ScrollView
        horizontal
        role="tablist"
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {!noFilter && (
          <SVG
            source="DepartmentFilter"
            accessibilityLabel={strings('Filter')}
            onPress={() => setIsFiltering(true)}
          />
        )}
        {tabs.map((tab) => {
          const isChosen = tab.id === choosenCard?.id;
          return (
            <Touchable
              key={tab.id}
              role="tab"
              aria-selected={isChosen}
              onPress={() => onChooseCard?.(tab)}
              style={[styles.tab, isChosen && styles.chosen]}
            >
              <Text style={[styles.name, isChosen && styles.chosenName]}>{tab.name}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
      {!noFilter && (
        <FilterModal
          isVisible={isFiltering}
          filterTitle={strings('filter results')}
          filterButtonTitle={strings('filter results')}
          filterData={data}
          onPressFilter={(tab) => {
            setIsFiltering(false);
            onChooseCard?.(tab);
          }}
          onClose={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { backgroundColor: myColors.white },
  tabs: { alignItems: 'center', gap: 20, paddingHorizontal: 16 },
  tab: {
    minHeight: 48,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  chosen: { borderBottomColor: myColors.green1 },
  name: { fontFamily: myfonts.Regular, fontSize: 14, color: '#737373' },
  chosenName: { fontFamily: myfonts.Medium, color: myColors.green1 },
});
