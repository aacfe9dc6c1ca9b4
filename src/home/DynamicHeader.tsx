/*
 * Draws four section cards in a bar whose height and pictures shrink with the scroll offset handed
 * in by the page. The offset is a shared value, so the folding runs in animated styles without
 * rendering the cards again. Which card is checked follows from the section type in the store, and
 * a tap calls switchSection; no state is kept here.
 */
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';

import { useAppSectionsImgs, type SectionPictures } from '../core/AppSettings';
import { AppType } from '../core/AppType';
import { strings, type TextKey } from '../core/localisation/Localization';
import { switchSection } from '../core/section';
import { useAppSelector } from '../core/store/appStore';
import { AppTypeCard } from './AppTypeCard';

const sections: { appType: AppType; title: TextKey; picture: keyof SectionPictures }[] = [
  { appType: AppType.MINUTES, title: '30 Minutes', picture: 'section_kalvora_30_min_image' },
  { appType: AppType.KALVA, title: 'Kalvora', picture: 'section_kalvora_image' },
  { appType: AppType.MARKET, title: 'market', picture: 'section_darvo_image' },
  { appType: AppType.Auction, title: 'Auction', picture: 'section_virel_image' },
];

/**
 * HomePage also uses it as the space above its rows, so the first row starts right below the
 * unfolded bar.
 */
export const HEADER_HEIGHT = 95;

/** The section switch on top of every home. It folds to its titles while the page scrolls. */
export function DynamicHeader({ scrolled }: { scrolled: SharedValue<number> }) {
  const current = useAppSelector(({ session }) => session.appType);
  const pictures = useAppSectionsImgs();

  const height = useAnimatedStyle(() => ({ height: folding(scrolled.get(), HEADER_HEIGHT, 50) }));
  const imageSize = useAnimatedStyle(() => ({
    width: folding(scrolled.get(), 75, 0),
    height: folding(scrolled.get(), 50, 0),
  }));

  return (
    <Animated.View style={[styles.header, height]}>
      {sections.map(({ appType, title, picture }) => (
        <AppTypeCard
          key={appType}
          title={strings(title)}
          imageUri={pictures[picture]}
          imageSize={imageSize}
          checked={appType === current}
          onPress={() => switchSection(appType)}
        />
      ))}
    </Animated.View>
  );
}

/**
 * Maps the first 45 points of scrolling onto a size: for the height, 0 gives 95, 22.5 gives 72.5
 * and 45 gives 50. The clamp holds the end values beyond that, also for the negative offsets of a
 * pull at the top.
 */
function folding(scrolled: number, from: number, to: number) {
  'worklet';
  // Lets the function run on the UI thread, where the animated styles call it.
  return interpolate(scrolled, [0, 45], [from, to], Extrapolation.CLAMP);
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
    backgroundColor: '#F3F3F3',
  },
});
