/*
 * Turns a loaded answer into a scrolling column of rows, used for emirates and areas alike. Loaded
 * decides when there is a list to draw.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { Loaded } from '../components/lists/Loaded';
import type { Answer } from '../core/requests/useAnswer';
import { CountryAndRegionCard } from './CountryAndRegionCard';
import type { Emirate, Region } from './records';

/**
 * The type parameter ties both props together: a page that passes regions gets a Region back, not
 * either kind.
 */
interface PlaceListProps<Place> {
  places: Answer<Place[]>;
  onChoose: (place: Place) => void;
}

/** A page of places to choose from. */
export const PlaceList = <Place extends Emirate | Region>({
  places,
  onChoose,
}: PlaceListProps<Place>) => (
  <ScrollView contentContainerStyle={styles.rows}>
    <Loaded answer={places}>
      {(list) =>
        list.map((place) => (
          <CountryAndRegionCard
            key={place.id}
            title={place.name}
            imageUri={place.img}
            onPress={() => onChoose(place)}
          />
        ))
      }
    </Loaded>
  </ScrollView>
);

/**
 * flexGrow stretches the content to the height of the page when the rows don't fill it.
 */
const styles = StyleSheet.create({ rows: { flexGrow: 1, gap: 13, padding: 28 } });
