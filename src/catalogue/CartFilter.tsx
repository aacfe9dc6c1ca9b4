/*
 * Collects filter choices in a single state object, which the rows of chips and the price slider
 * both read and change. Each control reports its own field to choose, which merges it into the
 * rest, and the header's reset button empties the object. The rows share one component and one
 * list of items, and differ in title, chip and the field they write.
 */
import { useLayoutEffect, useState, type ComponentType } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomButton } from '../components/buttons/CustomButton';
import { PriceSlider, type PriceRange } from '../components/choices/PriceSlider';
import { PrimaryDepartmanetCard } from '../components/choices/PrimaryDepartmanetCard';
import { HeaderText8 } from '../components/headers/HeaderTexts';
import { SectionHeader } from '../components/headers/SectionHeader';
import { strings } from '../core/localisation/Localization';
import type { ScreenProps } from '../core/routing/routes';
import { defultStyles, myColors } from '../core/theme/Theme';
import { SecoundaryDepartmanetCard } from './CategoryCards';
import { sampleItems } from './samples';

/**
 * A missing field means that nothing is chosen there, so an empty object is both the start and the
 * state after a reset.
 */
interface Choices {
  category?: number;
  subsection?: number;
  weight?: number;
  priceRange?: PriceRange;
}

/** A form for filters, which nothing takes yet. */
export function CartFilter({ navigation }: ScreenProps<'CartFilter'>) {
  const [choices, setChoices] = useState<Choices>({});
  // Merges over the choices of the current render: with category 2 set, choosing weight 5 gives
  // both, and choosing category 3 then replaces only the 2. A choice can be changed but not taken
  // back singly, as a second press sets the same id again.
  const choose = (choice: Choices) => setChoices({ ...choices, ...choice });

  // A layout effect sets the title and button before the screen is painted. It need not run again
  // when choices change, because the button sets a fresh empty object and reads nothing from the
  // render.
  useLayoutEffect(() => {
    navigation.setOptions({
      title: strings('filter'),
      headerRight: () => (
        <HeaderText8 text={strings('Reset')} color={myColors.red} onPress={() => setChoices({})} />
      ),
    });
  }, [navigation]);

  return (
    <ScrollView style={defultStyles.container} contentContainerStyle={styles.content}>
      <ChipRow
        title={strings('Filter by main category')}
        Chip={PrimaryDepartmanetCard}
        chosenId={choices.category}
        onChoose={(category) => choose({ category })}
      />
      <ChipRow
        title={strings('Filter by subsection')}
        Chip={SecoundaryDepartmanetCard}
        chosenId={choices.subsection}
        onChoose={(subsection) => choose({ subsection })}
      />
      <View>
        <SectionHeader title={strings('Filter by price')} style={styles.title} />
        <PriceSlider
          priceRange={choices.priceRange}
          onChangePrice={(priceRange) => choose({ priceRange })}
        />
      </View>
      <ChipRow
        title={strings('Filter by weight')}
        Chip={PrimaryDepartmanetCard}
        chosenId={choices.weight}
        onChoose={(weight) => choose({ weight })}
      />
      <CustomButton title={strings('filter results')} onPress={navigation.goBack} />
    </ScrollView>
  );
}

/**
 * What a card must accept to serve as a chip; ChipRow hands over exactly these, so a card that
 * requires more would not fit.
 */
interface ChipProps {
  title: string;
  imageUri: string;
  checked: boolean;
  onPress: () => void;
}

interface ChipRowProps {
  title: string;
  Chip: ComponentType<ChipProps>;
  chosenId?: number;
  onChoose: (id: number) => void;
}

/**
 * The same ids appear in every row without clashing, because each row compares them with its own
 * chosenId. While that is undefined, no chip is checked.
 */
const ChipRow = ({ title, Chip, chosenId, onChoose }: ChipRowProps) => (
  <View>
    <SectionHeader title={title} style={styles.title} />
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.chips}
    >
      {sampleItems.map(({ id, title: name, imageUri }) => (
        <Chip
          key={id}
          title={name}
          imageUri={imageUri}
          checked={id === chosenId}
          onPress={() => onChoose(id)}
        />
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 20 },
  title: { marginHorizontal: 16, marginBottom: 12 },
  // With room for shadows, which the row would cut off.
  chips: { gap: 12, paddingVertical: 4, paddingHorizontal: 16 },
});
