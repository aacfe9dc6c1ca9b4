import { StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type AnimatedStyle } from 'react-native-reanimated';

import { Picture } from '../components/Picture';
import { Text } from '../components/Text';
import { Touchable } from '../components/Touchable';
import { myfonts } from '../core/theme/myfonts';
import { screenWidth } from '../core/theme/sizing';
import { useMyColors } from '../core/theme/Theme';

interface AppTypeCardProps {
  title: string;
  imageUri?: string;
  /** The size of the picture, which may follow a scroll offset. */
  imageSize?: AnimatedStyle<ViewStyle>;
  checked?: boolean;
  onPress?: () => void;
}

/** A section of the app. */
export function AppTypeCard({
  title,
  imageUri,
  imageSize,
  checked = false,
  onPress,
}: AppTypeCardProps) {
  const { red } = useMyColors();

  return (
    <Touchable role="radio" aria-checked={checked} onPress={onPress} style={styles.reach}>
      <View style={styles.card}>
        <Animated.View style={imageSize}>
          <Picture uri={imageUri} contentFit="contain" style={styles.picture} />
        </Animated.View>
        {/* Four of them fill the screen. */}
        <Text
          allowFontScaling={false}
          numberOfLines={1}
          style={[styles.title, checked && { color: red }]}
        >
          {title}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // A folded card is too low for a finger: it takes touches up to the edges of its row.
  reach: { paddingVertical: 8 },
  card: {
    width: (screenWidth - 32) / 4 - 8,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 2,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#FFFFFF',
  },
  picture: { flex: 1 },
  title: { fontFamily: myfonts.Regular, fontSize: 12.5, color: '#404040' },
});
