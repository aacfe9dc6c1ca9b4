import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAnswer } from '../core/useAnswer';
import { getAddresses } from './addressRequests';
import { isComplete } from './servedPlace';

/** The saved addresses. Calls back when none of them can be delivered to, unless the page was left. */
export function useSavedAddresses(onNone: () => void) {
  const { isFocused } = useNavigation();
  const saved = useAnswer(getAddresses);
  const { data } = saved;
  const callBack = useEffectEvent(() => {
    if (isFocused()) onNone();
  });

  useEffect(() => {
    if (data && !data.some(isComplete)) callBack();
  }, [data]);

  return saved;
}
