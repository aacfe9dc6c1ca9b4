/*
 * Shows toast messages at the bottom of the screen and lifts them clear of whatever is registered
 * as kept clear. While a message is visible, Message hands its view to place every 250 ms. There
 * the message, the host area and the taken extents are measured, and wayClear turns them into
 * wayUp, which moves the whole layer around Toast.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Toast, { type ToastConfigParams } from 'react-native-toast-message';

import { textStyles } from '../core/theme/textStyles';
import { myColors } from '../core/theme/Theme';
import { AboveKeyboard } from '../platform/AboveKeyboard';
import { extentOf, extentsKeptClear, wayClear } from './keptClear';
import { Text } from './Text';

/** How far messages stand above the edge of the screen, or above what is docked there. */
const OFFSET = 50;

/** Where the messages of core/messages show, over every screen but beside its buttons. */
export function ToastHost() {
  // Sits on the outer view, which is not shifted, so the measured area does not move along with
  // wayUp.
  const screen = useRef<View>(null);
  const [wayUp, setWayUp] = useState(0);

  const place = async (message: View) => {
    if (!screen.current) return;
    const [{ top, bottom }, area, taken] = await Promise.all([
      extentOf(message),
      extentOf(screen.current),
      extentsKeptClear(),
    ]);
    // Only the height of the message goes on, not its position, which the present wayUp may
    // already have shifted.
    setWayUp(wayClear(bottom - top, OFFSET, area, taken));
  };

  return (
    <AboveKeyboard style={styles.host}>
      <View ref={screen} style={styles.screen}>
        <View style={[styles.screen, { transform: [{ translateY: -wayUp }] }]}>
          <Toast
            position="bottom"
            bottomOffset={OFFSET}
            avoidKeyboard={false}
            config={{
              error: (toast) => <Message {...toast} color={myColors.red} place={place} />,
              success: (toast) => <Message {...toast} color={myColors.green} place={place} />,
            }}
          />
        </View>
      </View>
    </AboveKeyboard>
  );
}

interface MessageProps extends ToastConfigParams<unknown> {
  color: string;
  place: (message: View) => void;
}

function Message({ text1, isVisible, color, place }: MessageProps) {
  const message = useRef<View>(null);
  // ToastHost makes a new place at each render; as an effect event this calls the latest one
  // without restarting the timer below.
  const placeMessage = useEffectEvent(() => message.current && place(message.current));

  // Runs again when text1 changes, as a new text may need another height, and places at once
  // instead of waiting for the first tick.
  useEffect(() => {
    if (!isVisible) return;
    placeMessage();
    // The page may change under a message.
    const timer = setInterval(() => placeMessage(), 250);
    return () => clearInterval(timer);
  }, [isVisible, text1]);

  return (
    <View
      ref={message}
      role="alert"
      aria-hidden={!isVisible}
      style={[styles.message, { borderStartColor: color }, !isVisible && styles.gone]}
    >
      <Text style={textStyles.text}>{text1}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  host: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  screen: { flex: 1, pointerEvents: 'box-none' },
  message: {
    width: '90%',
    maxWidth: 480,
    padding: 16,
    borderStartWidth: 5,
    borderRadius: 8,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 2px 12px rgba(0, 0, 0, 0.2)',
  },
  gone: { pointerEvents: 'none' },
});
