/*
 * Shows banners as full-width pages of a looping carousel, with dots below or on them as the
 * carousel decides. Each page is a picture that fills it, with a tinted band for its words at the
 * bottom.
 */
import { StyleSheet, View } from 'react-native';

import { LoopingCarousel } from '../components/lists/LoopingCarousel';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import type { SliderBanner } from './records';

/** The pictures on top of the market's home, some with words. They lead nowhere. */
export const SliderDarvo = ({ data }: { data: SliderBanner[] }) => (
  <LoopingCarousel
    data={data}
    width={screenWidth}
    height={HEIGHT}
    renderItem={(slide) => <PageContenet item={slide} />}
    dots={dots}
  />
);

/**
 * The band appears if either text is there, and each text only if it is not empty. The !! matters:
 * an empty string would otherwise become a child of a View, and React Native wants strings inside
 * a Text.
 */
const PageContenet = ({ item: { image, title, sub_title } }: { item: SliderBanner }) => (
  <View style={styles.page}>
    <Picture uri={image} contentFit="cover" style={StyleSheet.absoluteFill} />
    {!!(title || sub_title) && (
      <View style={styles.band}>
        {!!title && <Text style={[styles.text, styles.title]}>{title}</Text>}
        {!!sub_title && <Text style={styles.text}>{sub_title}</Text>}
      </View>
    )}
  </View>
);

/**
 * The carousel and the page share this height, so the picture fills its slot: 195 on a screen of
 * 390.
 */
const HEIGHT = screenWidth / 2;

const styles = StyleSheet.create({
  page: { height: HEIGHT, justifyContent: 'flex-end' },
  band: {
    minHeight: 56,
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 50,
    borderTopStartRadius: 60,
    borderTopEndRadius: 60,
    backgroundColor: 'rgba(10, 76, 38, 0.7)',
  },
  text: {
    fontFamily: myfonts.Regular,
    fontSize: 12,
    lineHeight: 16,
    textAlign: 'center',
    color: '#FFFFFF',
  },
  title: { fontFamily: myfonts.Medium, fontSize: 14, lineHeight: 19 },
  marked: { width: 12, height: 12, borderRadius: 6, backgroundColor: '#171717' },
  plain: { width: 10, height: 10, borderWidth: 1, borderColor: '#171717', borderRadius: 5 },
});

/**
 * Stands below the styles because these elements read them as soon as the module loads.
 */
const dots = { marked: <View style={styles.marked} />, plain: <View style={styles.plain} /> };
