import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { isRTL } from '../../core/localisation/Localization';
import { myColors } from '../../core/theme/Theme';
import { offeredByCard } from '../cardActions';
import { SVG } from '../icons/SVG';
import { Touchable } from '../Touchable';

interface SwipeToDeleteProps {
  onDelete: () => void;
  /** The card, which offers the same with a button of its own: not everybody can swipe. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A card that can be swiped towards its start, off a button that deletes what it shows. */
export function SwipeToDelete({ onDelete, children, style }: SwipeToDeleteProps) {
  /** How far the card is from its place, and how far it was when the finger came. */
  const aside = useSharedValue(0);
  const before = useSharedValue(0);

  const swipe = Gesture.Pan()
    // Up and down belong to the page.
    .activeOffsetX([-12, 12])
    .failOffsetY([-12, 12])
    .onStart(() => before.set(aside.get()))
    .onUpdate(({ translationX }) => {
      const wanted = before.get() + (isRTL ? translationX : -translationX);
      aside.set(Math.min(Math.max(wanted, 0), ROOM));
    })
    .onEnd(() => aside.set(withTiming(aside.get() > ROOM / 2 ? ROOM : 0, quick)));

  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: isRTL ? aside.get() : -aside.get() }],
  }));

  const remove = () => {
    aside.set(withTiming(0, quick));
    onDelete();
  };

  return (
    <View style={style}>
      <Touchable
        {...offeredByCard}
        aria-hidden
        tabIndex={-1}
        onPress={remove}
        style={styles.button}
      >
        <SVG source="Delete" />
      </Touchable>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <Animated.View style={moved}>{children}</Animated.View>
      </GestureDetector>
    </View>
  );
}

const ROOM = 72;
const quick = { duration: 150 };

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    // Nothing of it shows at the edges of the card.
    top: 1,
    bottom: 1,
    end: 1,
    width: ROOM - 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: myColors.red,
    borderRadius: 12,
    backgroundColor: myColors.lightRed,
  },
});
