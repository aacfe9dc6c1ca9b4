/*
 * Shows banners in a looping carousel, in two layers. The inner one only draws the pictures and
 * reports a press, while the outer one decides where a press leads and also renders the login
 * prompt that the page links may need.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useLoginPrompt } from '../auth/useLoginPrompt';
import { LoopingCarousel } from '../components/lists/LoopingCarousel';
import { Picture } from '../components/Picture';
import { Touchable } from '../components/Touchable';
import { strings } from '../core/localisation/Localization';
import { screenWidth } from '../core/theme/sizing';
import { isWebAddress } from '../core/webPages';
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
  /**
   * Without it the pictures can still be pressed, but nothing happens.
   */
  onPress?: (banner: SliderBanner) => void;
}

/** Promotional pictures that move on by themselves, round and round. */
export function KalvoraHomeSlider({
  data,
  enableIndicator = false,
  onPress,
  style,
}: KalvoraHomeSliderProps) {
  return (
    <LoopingCarousel
      data={data}
      width={ITEM}
      height={HEIGHT}
      renderItem={(banner, index) => (
        <Touchable
          label={`${strings('Offers')} ${index + 1}`}
          pressedOpacity={1}
          onPress={() => onPress?.(banner)}
        >
          <Picture uri={banner.image} contentFit="cover" style={styles.picture} />
        </Touchable>
      )}
      dots={enableIndicator ? dots : undefined}
      style={style}
    />
  );
}

/** The same, opening by itself what its banners name. */
export function Slider(props: SliderProps) {
  // The setter goes to the page links and the prompt is rendered beside the carousel. Both halves
  // are needed, or a link that asks for a login would show nothing.
  const { loginPrompt, setLoginModal } = useLoginPrompt();
  const openPage = usePageLinks('slider', setLoginModal);

  // A page in the app goes before a link: a banner with both opens only the page. A link that
  // isWebAddress turns down is ignored, as is a banner with neither.
  const open = ({ page_link, page_params, link }: SliderBanner) => {
    if (page_link) openPage(page_link, page_params);
    else if (link && isWebAddress(link)) openLink(link);
  };
  return (
    <>
      <KalvoraHomeSlider {...props} onPress={open} />
      {loginPrompt}
    </>
  );
}

/** Its neighbours look in at both sides. */
const ITEM = screenWidth - 60;
/**
 * Sixteen to nine: a screen of 390 gives items 330 wide and 185.625 high. The picture's side
 * margins come out of that width, which leaves 320 for the picture.
 */
const HEIGHT = (ITEM * 9) / 16;

const styles = StyleSheet.create({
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

/**
 * Built once when the module loads, so it must stand below the styles it reads. The components
 * above may use it because they read it only when they render.
 */
const dots = { marked: <View style={styles.marked} />, plain: <View style={styles.plain} /> };
