/*
 * Puts optional extra tabs before the given ones and reports the pressed tab to the owner, who
 * passes the marked one back in. A filter icon before the tabs opens a modal, whose choice goes
 * through the same onChooseCard, so the owner needn't know which way a tab was chosen.
 */
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { allTab } from '../components/choices/allTab';
import { TabRow, type Tab } from '../components/choices/TabRow';
import { SVG } from '../components/icons/SVG';
import { strings } from '../core/localisation/Localization';
import { myColors } from '../core/theme/Theme';
import { FilterModal } from './FilterModal';

/** The id under which the tab of the best sellers is reported. */
export const BEST_SELLING = -1;

/**
 * The filter shows unless noFilter is set, while the two extra tabs show only on request.
 */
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
  // Stands before the early return because hooks must run in the same order on each render, also
  // when data goes from empty to filled.
  const [isFiltering, setIsFiltering] = useState(false);
  if (!data.length) return null;

  // With both extras the order is all, best sellers, data. The modal gets data alone, so the
  // extras can be chosen only in the row.
  const tabs = [
    ...(showAll ? [allTab] : []),
    ...(showBestSelling ? [{ id: BEST_SELLING, name: strings('Best Selling') }] : []),
    ...data,
  ];

  return (
    <View style={[styles.strip, style]}>
      <TabRow
        look="underlined"
        tabs={tabs}
        chosenId={choosenCard?.id}
        onChoose={onChooseCard}
        before={
          !noFilter && (
            <SVG
              source="DepartmentFilter"
              accessibilityLabel={strings('Filter')}
              onPress={() => setIsFiltering(true)}
            />
          )
        }
      />
      {!noFilter && (
        <FilterModal
          isVisible={isFiltering}
          filterTitle={strings('filter results')}
          filterButtonTitle={strings('filter results')}
          filterData={data}
          onPressFilter={(tab) => {
            // The modal is closed here because its visibility is held in this component, not by
            // the owner.
            setIsFiltering(false);
            onChooseCard?.(tab);
          }}
          onClose={() => setIsFiltering(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ strip: { backgroundColor: myColors.white } });
