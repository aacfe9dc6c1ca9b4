import { useNavigation, usePreventRemove } from '@react-navigation/native';

import { isWayBack } from './isWayBack';

/** Keeps the page until something has ended: whoever went back before would not learn how. */
export function useStayWhile(busy: boolean) {
  const navigation = useNavigation();
  usePreventRemove(busy, ({ data: { action } }) => {
    if (!isWayBack(action)) navigation.dispatch(action);
  });
}
