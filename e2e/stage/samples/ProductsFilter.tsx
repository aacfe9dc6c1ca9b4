/*
 * Keeps the filter's visibility and its last result in two states, and prints the result as JSON.
 */
import { useState } from 'react';

import { GeneralProductsFilterModal } from '../../../src/catalogue/GeneralProductsFilterModal';
import { CustomButton } from '../../../src/components/buttons/CustomButton';
import { Text } from '../../../src/components/Text';
import { Page } from './Page';

/** Opens the filter and shows what it hands over. */
export function ProductsFilter() {
  const [isVisible, setIsVisible] = useState(false);
  // Starts as an empty array, so the text reads [] until the filter is done. Closing the filter
  // without finishing leaves the former choices.
  const [choices, setChoices] = useState<unknown[]>([]);

  return (
    <Page>
      <Text role="status">{JSON.stringify(choices)}</Text>
      <CustomButton title="Open" onPress={() => setIsVisible(true)} />
      <GeneralProductsFilterModal
        isVisible={isVisible}
        category_id={4}
        onClose={() => setIsVisible(false)}
        onDone={(...chosen) => {
          // The rest parameter gathers the arguments of `onDone` into one array, so the text shows
          // them in the order they came.
          setChoices(chosen);
          setIsVisible(false);
        }}
      />
    </Page>
  );
}
