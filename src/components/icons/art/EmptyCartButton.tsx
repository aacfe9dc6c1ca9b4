/*
 * Draws the button of the empty cart as if it were an icon: the given colour becomes the
 * background, and the words stay white.
 */
import { StyleSheet, View } from 'react-native';

import { strings } from '../../../core/localisation/Localization';
import { myfonts } from '../../../core/theme/myfonts';
import { Text } from '../../Text';
import type { ArtProps } from '../Drawing';

export function EmptyCartButton({ width, height, color }: ArtProps) {
  // The font does not scale, because the box has a fixed size and would not grow with it.
  return (
    <View style={[styles.box, { width, height, backgroundColor: color }]}>
      <Text allowFontScaling={false} style={styles.title}>
        {strings('Continue Shopping')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: myfonts.Medium, fontSize: 16, lineHeight: 24, color: '#FFFFFF' },
});
