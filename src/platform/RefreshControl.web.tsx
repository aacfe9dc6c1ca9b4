import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type RefreshControlProps,
} from 'react-native';

/** How far a finger has to pull. */
const distance = 80;

/** A touch event of the browser has no place of its own, only its fingers have. */
const placeOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]!.pageY;

/** The browser has none: this one stands around the scrolling view and watches for a pull at its top. */
export function RefreshControl({ onRefresh, tintColor, style, children }: RefreshControlProps) {
  const frame = useRef<View>(null);
  const start = useRef<number | undefined>(undefined);
  const [pulled, setPulled] = useState(0);

  const begin = (touch: GestureResponderEvent) => {
    const scroller = (frame.current as unknown as HTMLElement).firstElementChild;
    start.current = scroller?.scrollTop ? undefined : placeOf(touch);
  };
  const move = (touch: GestureResponderEvent) => {
    if (start.current === undefined) return;
    setPulled(Math.min(distance, Math.max(0, (placeOf(touch) - start.current) / 2)));
  };
  const end = () => {
    start.current = undefined;
    setPulled(0);
    if (pulled >= distance) onRefresh?.();
  };

  return (
    <View
      ref={frame}
      style={[style, styles.frame]}
      onTouchStart={begin}
      onTouchMove={move}
      onTouchEnd={end}
      onTouchCancel={end}
    >
      {children}
      {pulled > 0 && (
        <View style={[styles.mark, { top: pulled - 40, opacity: pulled / distance }]}>
          <ActivityIndicator
            color={tintColor}
            animating={pulled >= distance}
            hidesWhenStopped={false}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Else the browser takes the pull for its own and loads the page again.
  frame: { overscrollBehavior: 'contain' } as object,
  mark: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
});
