/*
 * Lays progress bars and a button over a carousel that fills the page. The carousel reports the
 * slide it has come to rest on, and `current` keeps its index. Swipes and button presses both come
 * back through that report, so the bars and the button's title follow either.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Carousel, type CarouselRef } from 'react-native-reanimated-carousel';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { strings } from '../core/localisation/Localization';
import { ButtonRegular } from './ButtonRegular';
import { PageContenet, type Slide } from './PageContenet';

interface OnBoardSliderProps {
  data: Slide[];
  /** The button of the last slide was pressed. */
  onReachEnd?: () => void;
}

export function OnBoardSlider({ data, onReachEnd }: OnBoardSliderProps) {
  // The carousel moves itself; the button can advance it only through this handle.
  const carousel = useRef<CarouselRef>(null);
  const [current, setCurrent] = useState(0);
  const insets = useSafeAreaInsets();
  // With three slides it becomes true at index 2. An empty list gives 0 >= -1, so the button then
  // ends at once.
  const onLastSlide = current >= data.length - 1;

  // The carousel comes first so that the bars and the button are drawn above it. The insets keep
  // both clear of the screen's edges: a top inset of 47 puts the bars at 63.
  return (
    <View style={styles.page}>
      <Carousel
        ref={carousel}
        data={data}
        loop={false}
        style={StyleSheet.absoluteFill}
        onSnapToItem={setCurrent}
        renderItem={({ item }) => <PageContenet {...item} />}
      />
      <View style={[styles.progress, { top: insets.top + 16 }]}>
        {data.map((slide, index) => (
          <View
            key={slide.description}
            style={[styles.bar, index === current && styles.currentBar]}
          />
        ))}
      </View>
      <View style={[styles.button, { bottom: insets.bottom + 16 }]}>
        <ButtonRegular
          title={strings(onLastSlide ? 'Start' : 'Next')}
          onPress={() => (onLastSlide ? onReachEnd?.() : carousel.current?.next())}
        />
      </View>
    </View>
  );
}

/**
 * Three bars of 111 with two gaps of 4 and the padding of 16 need 357; on a narrower page
 * `flexShrink` makes the bars shorter. `start` and `end` mirror with the text direction.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  progress: {
    position: 'absolute',
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
  },
  bar: { flexShrink: 1, width: 111, height: 3, borderRadius: 3, backgroundColor: '#FFFFFF' },
  currentBar: { backgroundColor: '#0A4C26' },
  button: { position: 'absolute', start: 8, end: 8 },
});
