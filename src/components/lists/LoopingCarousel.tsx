import { useIsFocused } from '@react-navigation/native';
import { useState, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';

import { PageDots } from './PageDots';

interface LoopingCarouselProps<Item> {
  data: Item[];
  /** The size of a page. Its neighbours look in where the carousel is wider. */
  width: number;
  height: number;
  /** Moves on only when the customer turns it. */
  still?: boolean;
  /** Draws the neighbours smaller, partly behind the page in view. */
  parallax?: boolean;
  renderItem: (item: Item, index: number) => ReactElement;
  /** Shows dots of this look below: of the page in view, and of the others. */
  dots?: { marked: ReactNode; plain: ReactNode };
  style?: StyleProp<ViewStyle>;
}

/** Pages that move on by themselves, round and round, while their screen is the one in view. */
export function LoopingCarousel<Item>({
  data,
  width,
  height,
  still = false,
  parallax = false,
  renderItem,
  dots,
  style,
}: LoopingCarouselProps<Item>) {
  const [current, setCurrent] = useState(0);
  const isFocused = useIsFocused();
  if (!data.length) return null;

  return (
    <View style={[styles.carousel, style]}>
      <Carousel
        loop
        autoplay={!still && isFocused && data.length > 1}
        autoplayInterval={4000}
        data={data}
        layout={parallax ? { type: 'parallax', scale: 1, adjacentScale: 0.8 } : undefined}
        onSnapToItem={setCurrent}
        onConfigurePanGesture={(gesture) => {
          // Leaves upward swipes to the page.
          gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
          gesture.config.touchAction = 'pan-y';
        }}
        // So that they go round, two pages are shown twice.
        renderItem={({ item, index }) => renderItem(item, index % data.length)}
        style={[styles.pages, { width, height }]}
        contentContainerStyle={styles.neighbours}
      />
      {dots && <PageDots count={data.length} current={current % data.length} {...dots} />}
    </View>
  );
}

const styles = StyleSheet.create({
  carousel: { overflow: 'hidden' },
  pages: { alignSelf: 'center', overflow: 'visible' },
  neighbours: { overflow: 'visible' },
});
