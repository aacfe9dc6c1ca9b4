/*
 * Renders a restaurant as a radio bar and, while it is chosen, a panel with its packages, the
 * plates included and a counter for further plates. Nothing is stored here: the choice, the
 * package and the count come in as props, and taps go back through the callbacks. The panel is
 * mounted only for the chosen card, so it is built anew when the choice returns to it.
 */
import { Image, StyleSheet, View } from 'react-native';

import { barStyles } from '../components/choices/barStyles';
import { Counter } from '../components/choices/Counter';
import { CardRow } from '../components/lists/CardRow';
import { Loaded } from '../components/lists/Loaded';
import { NoData } from '../components/lists/NoData';
import { PngImages } from '../components/PngImages';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import type { Answer } from '../core/requests/useAnswer';
import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import type { CookingPackage } from './fullProduct';
import { IncludedPlates } from './IncludedPlates';
import { ShowItemCard } from './ShowItemCard';

interface PackagesProps {
  /** The packages of the chosen restaurant. */
  cookingData: Answer<CookingPackage[]>;
  /**
   * While it is missing, the line with the included plates is left out.
   */
  resturantPackage?: CookingPackage;
  /** On top of those of the package. */
  numberofPlates: number;
  /**
   * Receives the whole package, not only its id.
   */
  onChoosePackage: (cooking: CookingPackage) => void;
  onChangeNumberOfPlates: (count: number) => void;
}

interface ResturantCardProps extends PackagesProps {
  title?: string;
  /**
   * Decided by the parent, which must see to it that one card at a time is chosen; the cards know
   * nothing of each other.
   */
  choosenCard: boolean;
  /**
   * Runs on a tap on the chosen card too, so it should bear being called again.
   */
  onChooseCard: () => void;
}

/** One of several restaurants; the chosen one shows its packages. */
export const ResturantCard = ({
  title,
  choosenCard,
  onChooseCard,
  ...packages
}: ResturantCardProps) => (
  <>
    <Touchable
      role="radio"
      aria-checked={choosenCard}
      onPress={onChooseCard}
      style={[barStyles.bar, choosenCard && styles.chosen]}
    >
      <Image source={choosenCard ? PngImages.SelectOn : PngImages.SelectOff} style={styles.mark} />
      <Text style={barStyles.title}>{title}</Text>
    </Touchable>
    {choosenCard && <Packages {...packages} />}
  </>
);

/**
 * `Loaded` passes the packages to the inner function once it has them. An empty list shows the
 * notice, yet the plate counter stays, as it depends on neither the list nor a chosen package. The
 * price goes through `Number` because a text such as "0.00" is truthy: it becomes 0 and the price
 * is dropped, whereas "25.50" is passed on unchanged. A text that is no number gives NaN and is
 * dropped as well.
 */
const Packages = ({
  cookingData,
  resturantPackage,
  numberofPlates,
  onChoosePackage,
  onChangeNumberOfPlates,
}: PackagesProps) => (
  <View style={styles.packages}>
    <Loaded answer={cookingData}>
      {(data) => (
        <>
          {data.length === 0 && <NoData top />}
          <CardRow
            data={data}
            renderItem={(cooking) => (
              <ShowItemCard
                imageUri={cooking.image}
                descriptopn={cooking.name}
                price={Number(cooking.price) ? cooking.price : undefined}
                checked={cooking.id === resturantPackage?.id}
                onPress={() => onChoosePackage(cooking)}
              />
            )}
          />
          {resturantPackage && (
            <View style={styles.line}>
              <IncludedPlates {...resturantPackage} />
            </View>
          )}
          <View style={styles.line}>
            <Text style={styles.plates}>{strings('Plate Quantity')}</Text>
            <Counter
              label={strings('Plate Quantity')}
              count={numberofPlates}
              onChangeCount={onChangeNumberOfPlates}
            />
          </View>
        </>
      )}
    </Loaded>
  </View>
);

/**
 * `chosen` replaces only the border colour of the shared bar. `flex: 1` on `plates` gives the
 * label the width that the counter leaves, so a long translation wraps instead of pushing the
 * counter out.
 */
const styles = StyleSheet.create({
  chosen: { borderColor: myColors.primary },
  mark: { width: 20, height: 20, resizeMode: 'contain' },
  packages: {
    // About as high as it will be with packages.
    minHeight: 250,
    justifyContent: 'center',
    gap: 8,
    paddingTop: 4,
    paddingBottom: 12,
    borderRadius: 8,
    backgroundColor: myColors.gray7,
  },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
  },
  plates: { ...textStyles.name, flex: 1 },
});
