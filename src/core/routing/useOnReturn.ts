import { useEffect, useEffectEvent, useRef } from 'react';

import { useIsInFront } from './useIsInFront';

/** Calls back whenever the screen comes to the front again, or the app with it. */
export function useOnReturn(onReturn: () => void) {
  const isInFront = useIsInFront();
  const wasLeft = useRef(false);
  const callBack = useEffectEvent(onReturn);

  useEffect(() => {
    if (isInFront && wasLeft.current) callBack();
    wasLeft.current = !isInFront;
  }, [isInFront]);
}
