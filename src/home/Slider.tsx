import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Carousel } from 'react-native-reanimated-carousel';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { PageDots } from '../components/lists/PageDots';
import { Picture } from '../components/Picture';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { screenWidth } from '../core/theme/sizing';
import { openLink } from '../platform/openLink';
import { usePageLinks } from './pageLinks';
import type { SliderBanner } from './records';

interface SliderProps {
  data: SliderBanner[];
  /** Shows dots below the pictures. */
  enableIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface KalvoraHomeSliderProps extends SliderProps {
  onPress?: (banner: SliderBanner) => void;
}

/** Promotional pictures that move on by themselves, round and round. */
export function KalvoraHomeSlider({
  data,
  enableIndicator = false,
  onPress,
  style,
}: KalvoraHomeSliderProps) {
  const [current, setCurrent] = useState(0);
  const isFocused = useIsFocused();
  if (!data.length) return null;

  return (
    <View style={[styles.slider, style]}>
      <Carousel
        loop
        autoplay={isFocused && data.length > 1}
        autoplayInterval={4000}
        data={data}
        onSnapToItem={setCurrent}
        onConfigurePanGesture={(gesture) => {
          // Leaves upward swipes to the page.
          gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
          gesture.config.touchAction = 'pan-y';
        }}
        renderItem={({ item, index }) => (
          <Touchable
            label={`${strings('Offers')} ${index + 1}`}
            pressedOpacity={1}
            onPress={() => onPress?.(item)}
          >
            <Picture uri={item.image} contentFit="cover" style={styles.picture} />
          </Touchable>
        )}
        style={styles.carousel}
        contentContainerStyle={styles.neighbours}
      />
      {enableIndicator && (
        <PageDots
          count={data.length}
          current={current % data.length}
          marked={<View style={styles.marked} />}
          plain={<View style={styles.plain} />}
        />
      )}
    </View>
  );
}

/** The same, opening by itself what its banners name. */
export function Slider(props: SliderProps) {
  const { loginPrompt, setLoginModal } = useLoginPrompt();
  const openPage = usePageLinks('slider', setLoginModal);

  const open = ({ page_link, page_params, link }: SliderBanner) => {
    if (page_link) openPage(page_link, page_params);
    else if (link) openLink(link);
  };
  return (
    <>
      <KalvoraHomeSlider {...props} onPress={open} />
      {loginPrompt}
    </>
  );
}

const ITEM = screenWidth - 60;
const HEIGHT = (ITEM * 9) / 16;

const styles = StyleSheet.create({
  slider: { overflow: 'hidden' },
  // As wide as one picture, with its neighbours looking in at both sides.
  carousel: { width: ITEM, height: HEIGHT, alignSelf: 'center', overflow: 'visible' },
  neighbours: { overflow: 'visible' },
  picture: { height: HEIGHT, marginHorizontal: 5, borderRadius: 8 },
  marked: { width: 12, height: 12, borderRadius: 6, backgroundColor: '#171717' },
  plain: {
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: '#171717',
    borderRadius: 5,
    backgroundColor: '#F5F5F5',
  },
});
