/*
 * Mounts a browser modal while it is visible and renders nothing otherwise. The front-layer hook
 * sits in an inner component, so it runs only while the window is open.
 */
import { Modal, StyleSheet, View, type ViewStyle } from 'react-native';

import { useCountClosing } from './closedWindows';
import { DoubleTapCover } from './DoubleTapCover';
import type { ModalWindowProps } from './ModalWindow';
import { useFrontLayer } from './useFrontLayer';

/** Each opens in front of those that are open already. */
export function ModalWindow({ isVisible, label, ...layer }: ModalWindowProps) {
  useCountClosing(isVisible);
  return (
    isVisible && (
      <Modal transparent aria-label={label}>
        <Layer {...layer} />
      </Modal>
    )
  );
}

/**
 * Mounted anew at each opening, so the cover against double taps starts afresh too.
 */
function Layer({ onClose, children }: Pick<ModalWindowProps, 'onClose' | 'children'>) {
  const [layer] = useFrontLayer(onClose);

  return (
    <View {...layer} style={styles.layer}>
      {children}
      <DoubleTapCover />
    </View>
  );
}

/**
 * With no end keyframe, it fades to the view's own opacity.
 */
const fadeIn = { animationKeyframes: { from: { opacity: 0 } }, animationDuration: '250ms' };

const styles = StyleSheet.create({
  layer: { flex: 1, ...(fadeIn as ViewStyle) },
});
