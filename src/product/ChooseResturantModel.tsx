/*
 * Shows the panel in which one restaurant and one of its cooking packages are picked. The
 * component keeps no choice of its own: it draws picked, reports taps through onPick and waits for
 * the caller to hand the merged result back. The chosen restaurant decides which packages are
 * asked for, and that answer goes to the cards. Once restaurant and package are both there, the
 * done button passes them on with the plate count.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { RegularButton } from '../components/buttons/RegularButton';
import { BottomPanel } from '../components/modals/BottomPanel';
import { strings } from '../core/localisation/Localization';
import { useAnswer } from '../core/requests/useAnswer';
import type { ResturantInfo } from './choices';
import type { CookingRestaurant } from './fullProduct';
import { getCookingData } from './productRequests';
import { ResturantCard } from './ResturantCard';

interface ChooseResturantModelProps {
  isVisible: boolean;
  data: CookingRestaurant[];
  productId: number;
  picked: Partial<ResturantInfo>;
  /**
   * The caller lays the change over picked, and a key that holds undefined has to overwrite too:
   * that is how the package is dropped when the restaurant changes.
   */
  onPick: (change: Partial<ResturantInfo>) => void;
  /** The caller hides the panel. */
  onPressDone: (choice: Omit<ResturantInfo, 'numberOfPresons'>) => void;
  onClose: () => void;
}

/** Chooses the restaurant that cooks a product, and one of its packages. */
export function ChooseResturantModel({
  isVisible,
  data,
  productId,
  picked,
  onPick,
  onPressDone,
  onClose,
}: ChooseResturantModelProps) {
  // Done hands on a number even if the plate counter was never touched, so a missing count is
  // taken as 0.
  const { choosenResturant, resturantPackage, numberOfPlates = 0 } = picked;
  // With no restaurant picked, undefined is passed in place of getCookingData, and the 0 only
  // fills the argument's place.
  const packages = useAnswer(
    choosenResturant && getCookingData,
    choosenResturant?.id ?? 0,
    productId,
  );

  return (
    <BottomPanel isVisible={isVisible} title={strings('Choose Restaurant')} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.content}>
        {data.map((resturant) => {
          // Compared by id, so the card stays chosen when the list arrives anew as other objects.
          const isChosen = resturant.id === choosenResturant?.id;
          return (
            <ResturantCard
              key={resturant.id}
              title={resturant.name}
              choosenCard={isChosen}
              cookingData={packages}
              resturantPackage={resturantPackage}
              numberofPlates={numberOfPlates}
              onChooseCard={() => {
                // Its packages are others.
                if (!isChosen) onPick({ choosenResturant: resturant, resturantPackage: undefined });
              }}
              onChoosePackage={(cooking) => onPick({ resturantPackage: cooking })}
              onChangeNumberOfPlates={(count) => onPick({ numberOfPlates: count })}
            />
          );
        })}
      </ScrollView>
      {choosenResturant && resturantPackage && (
        <RegularButton
          title={strings('done')}
          onPress={() => onPressDone({ choosenResturant, resturantPackage, numberOfPlates })}
          mh={16}
          style={styles.done}
        />
      )}
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingVertical: 12, paddingHorizontal: 16 },
  done: { marginVertical: 12 },
});
