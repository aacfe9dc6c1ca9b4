/*
 * Draws one slide of the introduction: a picture over the whole page with its description near the
 * bottom.
 */
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { Text } from '../components/Text';
import { myfonts } from '../core/theme/myfonts';
import { h } from '../core/theme/sizing';

export interface Slide {
  img: ImageSourcePropType;
  description: string;
}

/**
 * The picture comes first so that the text is drawn over it. Screen readers skip it and get the
 * description.
 */
export function PageContenet({ img, description }: Slide) {
  return (
    <View style={styles.page}>
      <Image source={img} resizeMode="cover" style={styles.picture} accessible={false} />
      <Text style={styles.description}>{description}</Text>
    </View>
  );
}

/**
 * The bottom padding keeps the text above the button that `OnBoardSlider` lays over the page.
 * Being absolute, the picture takes no room from the text and ignores the padding.
 */
const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 24, paddingBottom: h(130) },
  picture: { position: 'absolute', top: 0, start: 0, width: '100%', height: '100%' },
  description: {
    fontFamily: myfonts.SemiBold,
    // It grows with the room between the picture and the button.
    fontSize: h(24),
    lineHeight: h(34),
    color: '#FFFFFF',
  },
});
