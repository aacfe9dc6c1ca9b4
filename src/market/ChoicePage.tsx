/*
 * Lists entries under a title and passes the pressed one to `onChoose`. It doesn't close itself
 * after a choice, so going back to the form is up to the caller; only the arrow beside the title
 * goes back by itself.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import type { SubCategory } from '../catalogue/records';
import { BackTitle } from '../components/headers/BackTitle';
import { ItemList } from '../components/lists/ItemList';
import { defultStyles } from '../core/theme/Theme';
import { CountryAndRegionCard } from '../location/CountryAndRegionCard';

/**
 * Takes the props of the list as well and passes them on. A `renderItem` or
 * `contentContainerStyle` given by a caller has no effect, as the page sets its own after the
 * spread.
 */
interface ChoicePageProps extends ComponentProps<typeof ItemList<SubCategory>> {
  title: string;
  onChoose: (choice: SubCategory) => void;
}

/** A page of entries, of which one goes back to a form. */
export const ChoicePage = ({ title, onChoose, ...list }: ChoicePageProps) => (
  <SafeAreaView edges={['top']} style={defultStyles.container}>
    {/* In a row of its own it keeps its height. */}
    <View>
      <BackTitle title={title} onPress={useNavigation().goBack} />
    </View>
    <ItemList
      {...list}
      renderItem={({ item }) => (
        <CountryAndRegionCard
          title={item.name ?? ''}
          imageUri={item.image}
          onPress={() => onChoose(item)}
        />
      )}
      contentContainerStyle={styles.rows}
    />
  </SafeAreaView>
);

const styles = StyleSheet.create({ rows: { gap: 13, padding: 28 } });
