/*
 * Collects a sub-category, price limits and an order in a bottom panel and gives all three to
 * `onDone` at once. Until then the choices are this component's own state, so the list behind does
 * not change with each press. The caller may preset the sub-category and the order through props;
 * a changed prop is copied into the state during rendering, and what the customer then chooses
 * overrides it until the prop changes again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { CustomButtonDarvo } from '../components/buttons/CustomButtonDarvo';
import { PriceFilter, type PriceLimits } from '../components/choices/PriceFilter';
import { SectionHeader } from '../components/headers/SectionHeader';
import { BottomPanel } from '../components/modals/BottomPanel';
import { strings } from '../core/localisation/Localization';
import { myColors } from '../core/theme/Theme';
import { PriceTabs } from './PriceTabs';
import type { SubCategory } from './records';
import { SubCategoryChips } from './SubCategoryChips';

/**
 * `category_id` decides whether the chips are drawn at all: without it just the price and the
 * order can be chosen.
 */
interface GeneralProductsFilterModalProps {
  isVisible: boolean;
  /** The department whose sub-categories can be chosen. */
  category_id?: number;
  /** Marks one of them. */
  subCategoryId?: number;
  /** Whether the highest price comes first. */
  sortBy?: boolean;
  onClose?: () => void;
  /** Gets the choices; the caller hides the panel. */
  onDone?: (
    subCategory: SubCategory | undefined,
    prices: PriceLimits | undefined,
    isHighestFirst: boolean,
  ) => void;
}

/** Narrows and orders a list of products. It keeps the choices while it is hidden. */
export function GeneralProductsFilterModal({
  isVisible,
  category_id,
  subCategoryId,
  sortBy = false,
  onClose,
  onDone,
}: GeneralProductsFilterModalProps) {
  const [subCategory, setSubCategory] = useState<SubCategory>();
  const [prices, setPrices] = useState<PriceLimits>();
  const [isHighestFirst, setIsHighestFirst] = useState(sortBy);

  // Remembers the props last copied. `subCategoryId` is missing from the first value on purpose of
  // the comparison below: a sub-category given at the first render then counts as a change and
  // gets marked.
  const [given, setGiven] = useState<{ subCategoryId?: number; sortBy: boolean }>({ sortBy });
  if (given.subCategoryId !== subCategoryId || given.sortBy !== sortBy) {
    // Has to be set along with the copies. React renders again at once with the new state, the
    // comparison finds no difference and the loop ends; without this line it would go on until
    // React throws.
    setGiven({ subCategoryId, sortBy });
    // With 5 given at first, `given` holds undefined, so the choice becomes `{ id: 5 }`, with no
    // other field. When the prop is taken away, the last choice stays.
    if (subCategoryId && subCategoryId !== given.subCategoryId) {
      setSubCategory({ id: subCategoryId });
    }
    // Checked by itself, so that a new sub-category does not undo the order the customer has
    // chosen.
    if (sortBy !== given.sortBy) setIsHighestFirst(sortBy);
  }

  return (
    <BottomPanel isVisible={isVisible} title={strings('Filter')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        {!!category_id && (
          <SubCategoryChips
            departmentId={category_id}
            chosenId={subCategory?.id}
            onChoose={setSubCategory}
          />
        )}
        <SectionHeader title={strings('Filter by price')} style={styles.title} />
        <PriceFilter prices={prices} onChange={setPrices} />
        <SectionHeader title={strings('sort by')} style={styles.title} />
        <PriceTabs
          isHighestFirst={isHighestFirst}
          onChange={setIsHighestFirst}
          color={myColors.blue2}
        />
      </ScrollView>
      <CustomButtonDarvo
        title={strings('filter results')}
        onPress={() => onDone?.(subCategory, prices, isHighestFirst)}
        style={styles.button}
      />
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingTop: 16, paddingBottom: 4 },
  title: { marginTop: 8, marginHorizontal: 16 },
  button: { marginVertical: 16 },
});
