import { useEffect } from 'react';

import { useIsInFront } from './routing/useIsInFront';
import { dispatch } from './store/appStore';
import { SessionActionTypes } from './store/SessionActionTypes';
import type { CountType } from './store/sessionReducer';

/** Clears the badge of what the page shows: seeing the page counts as having seen the news. */
export function useSeenCount(countType: CountType) {
  const isInFront = useIsInFront();
  useEffect(() => {
    const { UPDATE_NOTIFICATIONS_COUNT } = SessionActionTypes;
    if (isInFront) dispatch({ type: UPDATE_NOTIFICATIONS_COUNT, countType, count: 0 });
  }, [isInFront, countType]);
}
