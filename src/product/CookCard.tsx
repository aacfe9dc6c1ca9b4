/*
 * Switches cooking on for a product and lets the customer pick who cooks it. Two states are kept
 * apart: the confirmed resturantInfo belongs to the page and comes in as a prop, while picked is
 * the panel's draft and lives here. A pick changes the draft only; done turns it into
 * resturantInfo through onChange and closes the panel. The summary's counters change resturantInfo
 * directly, which is why the draft takes over its plates when the panel opens.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SwitchRow } from '../components/choices/SwitchRow';
import { Needed } from '../components/fields/Needed';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { ProductChoices, ResturantInfo } from './choices';
import { ChooseResturantModel } from './ChooseResturantModel';
import { CookingSummary } from './CookingSummary';
import type { CookingRestaurant } from './fullProduct';

interface CookCardProps {
  resturantsData: CookingRestaurant[];
  productId: number;
  /** Cooking is switched on. */
  addResturant: boolean;
  resturantInfo?: ResturantInfo;
  /**
   * Carries only the keys that change; the page merges them into its choices.
   */
  onChange: (change: Partial<Pick<ProductChoices, 'addResturant' | 'resturantInfo'>>) => void;
}

/** Has a product cooked by a restaurant. The page keeps what is chosen. */
export function CookCard({
  resturantsData,
  productId,
  addResturant,
  resturantInfo,
  onChange,
}: CookCardProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  // Spreading an undefined resturantInfo gives an empty draft. Closing the panel without done
  // leaves the draft as it is, so the picks are there when it opens again.
  const [picked, setPicked] = useState<Partial<ResturantInfo>>({ ...resturantInfo });

  const openPanel = () => {
    // The plates may have been changed on the page since.
    if (resturantInfo) setPicked({ ...picked, numberOfPlates: resturantInfo.numberOfPlates });
    setIsChoosing(true);
  };

  // The switch sends addResturant alone, so resturantInfo survives and shows again when cooking is
  // switched back on.
  return (
    <View style={styles.block}>
      <SwitchRow
        title={strings('Do You want to Cook it')}
        on={addResturant}
        expanded={addResturant}
        onPress={() => onChange({ addResturant: !addResturant })}
      />
      {addResturant && (
        <Needed name="restaurant" style={styles.card}>
          {resturantInfo ? (
            <CookingSummary
              info={resturantInfo}
              onChange={(change) => onChange({ resturantInfo: { ...resturantInfo, ...change } })}
              onChangeResturant={openPanel}
            />
          ) : (
            <Touchable onPress={openPanel} style={styles.select}>
              <Text style={styles.selectText}>{strings('Select Restaurant')}</Text>
            </Touchable>
          )}
        </Needed>
      )}
      <ChooseResturantModel
        isVisible={isChoosing}
        data={resturantsData}
        productId={productId}
        picked={picked}
        onPick={(change) => setPicked({ ...picked, ...change })}
        onPressDone={(choice) => {
          // The panel does not ask for people, so their number is carried over: 2 stay 2 under
          // another restaurant, and the first choice starts at 0.
          const numberOfPresons = resturantInfo?.numberOfPresons ?? 0;
          onChange({ resturantInfo: { ...choice, numberOfPresons } });
          setIsChoosing(false);
        }}
        onClose={() => setIsChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, marginHorizontal: 16 },
  card: {
    borderWidth: 1,
    borderColor: myColors.cardBorder,
    borderRadius: 8,
    backgroundColor: myColors.white,
  },
  select: { minHeight: 64, alignItems: 'center', justifyContent: 'center', padding: 16 },
  selectText: { ...textStyles.title, color: myColors.red },
});
