import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, type View } from 'react-native';

import './backKey';
import { takeFocus } from './takeFocus';

/** An iPhone's screen reader has a gesture for the way back. Only a view that is surely drawn hears it. */
export const leftByGesture = (onClose?: () => void) => ({
  collapsable: false,
  onAccessibilityEscape: onClose,
});

/**
 * For whatever opens in front of a page: the back key is its own, and in a browser the focus. The first
 * value is for its outermost view. The second gives everything back before the layer has gone.
 */
export function useFrontLayer(onClose?: () => void, label?: string) {
  const layer = useRef<View>(null);
  const leave = useRef(() => {});
  const close = useEffectEvent(() => onClose?.());
  const enter = useEffectEvent(() => takeFocus(layer.current!, label));

  useEffect(() => {
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    const giveBack = enter();
    leave.current = () => {
      leave.current = () => {};
      backKey.remove();
      giveBack();
    };
    return () => leave.current();
  }, []);

  return [{ ref: layer, ...leftByGesture(onClose) }, () => leave.current()] as const;
}
