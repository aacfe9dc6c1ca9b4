/*
 * Hands a product's pictures to a looping carousel with pages as wide as the screen. Every page
 * gets its index and the viewer handlers, so a tap can report which picture was meant. A missing
 * list counts as empty, and the dots are left out unless there are at least two pictures.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LoopingCarousel } from '../components/lists/LoopingCarousel';
import { Ring } from '../components/lists/PageDots';
import { screenWidth } from '../core/theme/sizing';
import { myColors } from '../core/theme/Theme';
import { PAGE_HEIGHT, PageContenet } from './PageContenet';
import type { ViewerHandlers } from './ViewerOpener';

interface SliderProdctDetailsDarvoProps extends ViewerHandlers {
  /** The addresses of the pictures. */
  data?: (string | undefined)[];
  style?: StyleProp<ViewStyle>;
}

/** The pictures of a product, one after the other. */
export const SliderProdctDetailsDarvo = ({
  data = [],
  style,
  ...viewer
}: SliderProdctDetailsDarvoProps) => (
  <LoopingCarousel
    data={data}
    width={screenWidth}
    height={PAGE_HEIGHT}
    renderItem={(image, index) => <PageContenet image={image} imgIndex={index} {...viewer} />}
    dots={data.length > 1 ? dots : undefined}
    style={style}
  />
);

const styles = StyleSheet.create({
  dot: { width: 9, height: 9, borderWidth: 1, borderColor: myColors.blue2, borderRadius: 4.5 },
});

/**
 * Built once as the module loads and shared by all carousels, so it must stay below `styles`,
 * which it reads at that moment.
 */
const dots = { marked: <Ring color={myColors.blue2} />, plain: <View style={styles.dot} /> };
