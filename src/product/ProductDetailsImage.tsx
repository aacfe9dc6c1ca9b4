/*
 * Draws the picture area at the top of a product page in one of two shapes: a carousel when a list
 * of pictures is passed, otherwise one framed picture. The badge and the ribbon are built first
 * and then laid over whichever shape is returned. The viewer handlers are not read here: they
 * travel in the rest props to the carousel or to the opener around the single picture.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { isRTL } from '../core/localisation/Localization';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { FRAME_WIDTH, PAGE_HEIGHT } from './PageContenet';
import { SliderProdctDetailsDarvo } from './SliderProdctDetailsDarvo';
import { ViewerOpener, type ViewerHandlers } from './ViewerOpener';

interface ProductDetailsImageProps extends ViewerHandlers {
  /** The addresses of several pictures, which then move on by themselves. */
  images?: (string | undefined)[];
  /** The only picture of a product without a list of them. */
  imageUri?: string;
  /** A badge on the picture. */
  specialProductText?: string;
  /**
   * Brings the ribbon into both shapes, but the red border only into the single picture.
   */
  isLimitedOffer?: boolean;
  /** How long the limited offer still holds. */
  formattedTime?: string;
  style?: StyleProp<ViewStyle>;
}

/** What stands at the top of a product's page. */
export function ProductDetailsImage({
  images,
  imageUri,
  specialProductText,
  isLimitedOffer = false,
  formattedTime,
  style,
  ...viewer
}: ProductDetailsImageProps) {
  // The `!!` turns a missing or empty text into `false`, which renders nothing. Without it an
  // empty string could land directly in a View, and React Native wants strings inside a Text.
  const badge = !!specialProductText && <Text style={styles.badge}>{specialProductText}</Text>;
  const ribbon = isLimitedOffer && <Ribbon time={formattedTime} />;

  // The test is for the list itself, not its length: an empty array still takes the carousel, and
  // `imageUri` is then ignored.
  if (images) {
    return (
      <View style={[styles.pages, style]}>
        <SliderProdctDetailsDarvo data={images} {...viewer} />
        <View style={[styles.marks, styles.inFrame]}>
          {badge}
          {ribbon}
        </View>
      </View>
    );
  }
  // The one picture has index 0. It is 260 high in a box of 204 that hides its overflow, so the
  // lowest 56 are cut off. The badge is taken out of the flow to the end side, so the ribbon keeps
  // the top start corner; in the carousel the two stand below each other.
  return (
    <View style={[styles.box, isLimitedOffer && styles.offer, style]}>
      <ViewerOpener imgIndex={0} pressedOpacity={1} {...viewer}>
        <Picture uri={imageUri} contentFit="cover" style={styles.picture} />
      </ViewerOpener>
      <View style={styles.marks}>
        {!!badge && <View style={styles.atEnd}>{badge}</View>}
        {ribbon}
      </View>
    </View>
  );
}

/**
 * The background comes first and fills the row, so the icon and the time are drawn over it. A
 * drawing does not turn round with the layout direction, hence the separate one for right-to-left.
 */
const Ribbon = ({ time }: { time?: string }) => (
  <View style={styles.ribbon}>
    <SVG source={isRTL ? 'OfferBGAR' : 'OfferBG'} style={StyleSheet.absoluteFill} />
    <SVG source="TimeIcon" />
    <Text style={styles.time}>{time}</Text>
  </View>
);

/**
 * `marks` lets touches through, so a tap on the badge still reaches the picture below. `inFrame`
 * must follow it in the style array to replace `start: 0`: with a screen of 400 and a frame of 360
 * the marks would begin at 20.
 */
const styles = StyleSheet.create({
  pages: { minHeight: PAGE_HEIGHT },
  box: {
    width: screenWidth - 32,
    height: 204,
    alignSelf: 'center',
    borderRadius: 8,
    overflow: 'hidden',
  },
  offer: { borderWidth: 1, borderColor: myColors.red },
  picture: { height: 260, backgroundColor: myColors.gray7 },
  marks: {
    position: 'absolute',
    top: 8,
    start: 0,
    end: 0,
    alignItems: 'flex-start',
    gap: 8,
    pointerEvents: 'none',
  },
  // Where the pictures of the carousel start.
  inFrame: { start: (screenWidth - FRAME_WIDTH) / 2 },
  atEnd: { position: 'absolute', top: 0, end: 0 },
  badge: {
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontFamily: myfonts.Medium,
    fontSize: 12,
    lineHeight: 24,
    color: myColors.white,
    backgroundColor: myColors.blue2,
  },
  ribbon: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    width: 112,
    height: 28,
    paddingHorizontal: 10,
  },
  time: { fontFamily: myfonts.Medium, fontSize: 12, color: myColors.white },
});
