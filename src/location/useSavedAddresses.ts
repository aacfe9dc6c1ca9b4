import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { isComplete } from './servedPlace';
import { useAddressesOnce } from './useOwnAddresses';

/** The saved addresses. Calls back when none of them can be delivered to, unless the page was left. */
export function useSavedAddresses(onNone: () => void) {
  const { isFocused } = useNavigation();
  const saved = useAddressesOnce();
  const { data } = saved;
  const callBack = useEffectEvent(() => {
    if (isFocused()) onNone();
  });

  useEffect(() => {
    if (data && !data.some(isComplete)) callBack();
  }, [data]);

  return saved;
}
