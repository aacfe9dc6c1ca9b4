import { useNavigation, usePreventRemove } from '@react-navigation/native';

import { isWayBack } from './isWayBack';
import { useKeptPage } from './keptPages';

/** Keeps the page until something has ended: whoever went back before would not learn how. */
export function useStayWhile(busy: boolean) {
  const navigation = useNavigation();
  useKeptPage(busy);
  usePreventRemove(busy, ({ data: { action } }) => {
    if (!isWayBack(action)) navigation.dispatch(action);
  });
}
