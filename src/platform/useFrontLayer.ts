import { useEffect, useEffectEvent, useRef } from 'react';
import { BackHandler, type View } from 'react-native';

import './backKey';
import { takeFocus } from './takeFocus';

/**
 * For whatever opens in front of a page: the back key is its own, and in a browser the focus. The first
 * value is the ref of its outermost view, which needs the `tabIndex` -1. The second ends it before the
 * layer has gone, for those who wait for that.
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
