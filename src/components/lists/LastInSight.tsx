import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface LastInSightProps {
  /** All that are there. More are asked for once for each list of them. */
  items: readonly unknown[];
  loadMore: () => void;
}

/**
 * Lies over the last item of a list and asks for more as soon as it can be seen. The platform's lists
 * miss their end where they are short, and within a scrolling page they are always at it.
 */
export function LastInSight({ items, loadMore }: LastInSightProps) {
  const last = useRef<View>(null);
  const screen = useWindowDimensions();
  const ask = useEffectEvent(loadMore);
  const isInSight = useEffectEvent(
    (x: number, y: number, width: number, height: number) =>
      // A hidden page has no size.
      height > 0 && y < screen.height && y + height > 0 && x < screen.width && x + width > 0,
  );

  useEffect(() => {
    const look = () =>
      last.current?.measureInWindow((...place) => {
        if (timer === undefined || !isInSight(...place)) return;
        stop();
        ask();
      });
    const stop = () => {
      clearInterval(timer);
      timer = undefined;
    };
    let timer: ReturnType<typeof setInterval> | undefined = setInterval(look, 200);
    look();
    return stop;
  }, [items]);

  return <View ref={last} style={styles.last} />;
}

const styles = StyleSheet.create({
  last: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
