import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, type View } from 'react-native';

import './backKey';
import { takeFocus } from './takeFocus';

/**
 * For whatever opens in front of a page: the back key is its own, and in a browser the focus. The first
 * value is the ref of its outermost view. The second gives everything back before the layer has gone.
 */
export function useFrontLayer(onClose?: () => void) {
  const layer = useRef<View>(null);
  const leave = useRef(() => {});
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    const backKey = BackHandler.addEventListener('hardwareBackPress', () => {
      close();
      return true;
    });
    const giveBack = takeFocus(layer.current!);
    leave.current = () => {
      leave.current = () => {};
      backKey.remove();
      giveBack();
    };
    return () => leave.current();
  }, []);

  return [layer, () => leave.current()] as const;
}
