/*
 * Shows one picture of a product on a page as wide as the screen, with a caption if there is one.
 * The picture is fitted whole into a frame centred on that page. ViewerOpener wraps it all and
 * receives imgIndex along with the handlers, which this component passes on unread.
 */
import { StyleSheet, View } from 'react-native';

import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { h, screenWidth, w } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { ViewerOpener, type ViewerHandlers } from './ViewerOpener';

interface PageContenetProps extends ViewerHandlers {
  image?: string;
  imgIndex: number;
  /** A caption over the lower edge. */
  title?: string;
}

/** One of several pictures of a product, shown whole. */
export const PageContenet = ({ image, title, ...viewer }: PageContenetProps) => (
  <ViewerOpener {...viewer} style={styles.page}>
    <View style={styles.frame}>
      <Picture uri={image} contentFit="contain" style={styles.picture} />
      {!!title && <Text style={styles.title}>{title}</Text>}
    </View>
  </ViewerOpener>
);

/**
 * Page and frame share this height, so the frame fills the page from top to bottom. Both sizes
 * stand above the style sheet because it reads them on load.
 */
export const PAGE_HEIGHT = h(251);
export const FRAME_WIDTH = w(330);

/**
 * The frame's overflow cuts picture and caption to its round corners.
 */
const styles = StyleSheet.create({
  page: { width: screenWidth, height: PAGE_HEIGHT, alignItems: 'center' },
  frame: { width: FRAME_WIDTH, height: PAGE_HEIGHT, borderRadius: 8, overflow: 'hidden' },
  picture: { flex: 1, backgroundColor: myColors.white },
  title: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    padding: 8,
    textAlign: 'center',
    fontFamily: myfonts.Medium,
    fontSize: 14,
    color: myColors.white,
    backgroundColor: myColors.transparent,
  },
});
