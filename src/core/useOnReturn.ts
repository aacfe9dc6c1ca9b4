import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls back whenever the screen comes to the front again. */
export function useOnReturn(onReturn: () => void) {
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const callBack = useEffectEvent(onReturn);

  useEffect(() => {
    if (isFocused && wasLeft.current) callBack();
    wasLeft.current = !isFocused;
  }, [isFocused]);
}
