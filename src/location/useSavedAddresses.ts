import { useEffect, useEffectEvent } from 'react';

import { useAnswer } from '../core/useAnswer';
import { getAddresses } from './addressRequests';
import { isComplete } from './servedPlace';

/** The saved addresses. Calls back when none of them can be delivered to. */
export function useSavedAddresses(onNone: () => void) {
  const saved = useAnswer(getAddresses);
  const { data } = saved;
  const callBack = useEffectEvent(onNone);

  useEffect(() => {
    if (data && !data.some(isComplete)) callBack();
  }, [data]);

  return saved;
}
