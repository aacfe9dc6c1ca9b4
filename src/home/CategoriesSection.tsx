/*
 * Splits the departments into two halves and scrolls them sideways in one list, above a small
 * track that shows how far the list has gone. Each list item is a column with a department of the
 * first half and its partner from the second. Scrolling writes a share between 0 and 1 into a
 * shared value, which an animated style turns into the thumb's margin without rendering the
 * section again.
 */
import { useNavigation } from '@react-navigation/native';
import { FlatList, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { CategoryCircle } from '../catalogue/CategoryCards';
import type { Department } from '../catalogue/records';
import { SectionTitle } from '../components/headers/SectionTitle';
import { strings } from '../core/localisation/Localization';
import { scrolledFromStart } from '../platform/scrolledFromStart';

/** The departments in two rows that scroll as one. */
export function CategoriesSection({ data }: { data: Department[] }) {
  const { navigate } = useNavigation();
  const scrolled = useSharedValue(0);
  const thumb = useAnimatedStyle(() => ({ marginStart: scrolled.get() * (TRACK - THUMB) }));
  // Stands below the hooks, since React needs them called in the same order on each render, with
  // or without departments.
  if (!data.length) return null;

  // Rounding up gives an odd department to the top row: 7 make 4 columns, with 0 to 3 on top and 4
  // to 6 below. The last column then finds nothing at index 7 and draws one circle.
  const columns = Math.ceil(data.length / 2);
  const topRow = data.slice(0, columns);

  return (
    <>
      <SectionTitle
        title={strings('Go To Categories')}
        subTitle={strings('what do you want to order?')}
        style={styles.heading}
      />
      <View style={styles.panel}>
        <FlatList
          horizontal
          data={topRow}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item, index }) => (
            <View>
              {[item, data[columns + index]].map(
                (department) =>
                  department && (
                    <CategoryCircle
                      key={department.id}
                      title={department.name}
                      imageUri={department.image}
                      onPress={() => navigate('Departments', { department })}
                      style={styles.cell}
                    />
                  ),
              )}
            </View>
          )}
          onScroll={({ nativeEvent }) => {
            // Content 600 wide in a list 360 wide leaves 240 to scroll; 60 of them make 0.25,
            // which moves the thumb by 0.25 * 33 = 8.25. When the content fits, the share stays 0
            // and nothing is divided by zero.
            const room = nativeEvent.contentSize.width - nativeEvent.layoutMeasurement.width;
            const part = room > 0 ? scrolledFromStart(nativeEvent) / room : 0;
            // A list that bounces past its ends reports offsets outside the range; the clamp keeps
            // the thumb on its track.
            scrolled.set(Math.min(1, Math.max(0, part)));
          }}
          scrollEventThrottle={16}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.grid}
        />
        <View style={styles.track} aria-hidden>
          <Animated.View style={[styles.thumb, thumb]} />
        </View>
      </View>
    </>
  );
}

const TRACK = 60;
const THUMB = 27;

const styles = StyleSheet.create({
  heading: { marginVertical: 8, marginHorizontal: 16 },
  panel: {
    marginStart: 16,
    marginBottom: 16,
    paddingVertical: 16,
    borderTopStartRadius: 40,
    borderBottomStartRadius: 40,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  grid: { paddingStart: 16 },
  cell: { margin: 8 },
  track: {
    alignSelf: 'center',
    width: TRACK,
    height: 5,
    marginTop: 8,
    borderRadius: 2.5,
    backgroundColor: '#E5E5E5',
  },
  thumb: { width: THUMB, height: 5, borderRadius: 2.5, backgroundColor: '#171717' },
});
