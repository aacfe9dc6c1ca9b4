/*
 * Shows the pictures of an ad as a carousel over the full width, or a lower grey area with a
 * camera when there are none. Marks lie on top of either: the sold mark, the state for the owner,
 * and the tag of a featured ad. The state comes from the status prop and not from the ad, while
 * pictures and the featured tag are read from the ad itself.
 */
import { StyleSheet, View } from 'react-native';

import { SVG } from '../components/icons/SVG';
import { LoopingCarousel } from '../components/lists/LoopingCarousel';
import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { strings } from '../core/localisation/Localization';
import { textStyles } from '../core/theme/textStyles';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ViewerOpener } from '../product/ViewerOpener';
import { stateText } from './adRules';
import type { Ad } from './records';
import { SoldMark } from './SoldMark';

interface AdPicturesProps {
  ad: Ad;
  /** Its state now. */
  status?: string;
  isOwn: boolean;
  /**
   * Gets the picture that was pressed and not its place in the list.
   */
  onPress: (image: string) => void;
}

/** The pictures of an ad, with what is special about it. */
export function AdPictures({ ad, status, isOwn, onPress }: AdPicturesProps) {
  const { images } = ad;
  // False for visitors, so only owners see the state as a tag. The sold mark below looks at the
  // status alone and is there for everybody.
  const state = isOwn && stateText(status);

  // A length of 0 picks the empty frame and the camera. The counter starts from 1, so the first of
  // 5 pictures reads 1/5. The double negation before the state matters: an empty text left bare in
  // a View is an error in React Native, while false renders nothing.
  return (
    <View style={images.length ? styles.frame : styles.empty}>
      {images.length ? (
        <LoopingCarousel
          still
          data={images}
          width={screenWidth}
          height={HEIGHT}
          renderItem={(image, index) => (
            <ViewerOpener
              imgIndex={index}
              pressedOpacity={1}
              setClickedImgIndex={() => onPress(image)}
            >
              <Picture uri={image} contentFit="cover" style={styles.picture} />
              <View style={styles.counter}>
                <SVG source="Camera" />
                <Text style={styles.count}>{`${index + 1}/${images.length}`}</Text>
              </View>
            </ViewerOpener>
          )}
        />
      ) : (
        <SVG source="Camera" width={40} height={40} color={myColors.gray5} />
      )}
      {status === 'sold' && <SoldMark ad={ad} />}
      <View style={styles.tags}>
        {!!state && <Text style={styles.tag}>{state}</Text>}
        {ad.is_special && (
          <Text style={[styles.tag, styles.featured]}>{strings('Featured Ad')}</Text>
        )}
      </View>
    </View>
  );
}

/** On small phones, price and place still stand below the pictures. */
const HEIGHT = screenWidth * 0.72;

/**
 * These styles read HEIGHT as soon as the module loads, so it has to be defined above them. On a
 * screen 400 wide, the frame is 288 high and the empty one 144. The tags take no touches, so a
 * press on them still reaches the picture below.
 */
const styles = StyleSheet.create({
  frame: { height: HEIGHT, backgroundColor: myColors.gray7 },
  empty: {
    height: HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: myColors.gray4,
  },
  picture: { width: screenWidth, height: HEIGHT },
  counter: {
    position: 'absolute',
    bottom: 12,
    end: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: myColors.transparent,
  },
  count: { ...textStyles.smallRemark, color: '#FFFFFF' },
  tags: {
    position: 'absolute',
    bottom: 12,
    start: 12,
    alignItems: 'flex-start',
    gap: 6,
    pointerEvents: 'none',
  },
  tag: {
    ...textStyles.name,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  featured: { color: '#FFFFFF', backgroundColor: myColors.red },
});
