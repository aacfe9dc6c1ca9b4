/*
 * Copies the counts of each new home answer into the store; an answer without counts sends an
 * empty object.
 */
import { useEffect } from 'react';

import { dispatch } from '../core/store/appStore';
import { SessionActionTypes } from '../core/store/SessionActionTypes';
import type { HomeData } from './records';

/** Each answer brings the numbers of the badges. */
export function useFreshCounters(data?: HomeData) {
  useEffect(() => {
    // Until the first answer, the store keeps its numbers.
    if (!data) return;
    dispatch({ type: SessionActionTypes.SET_APPLICATIONCOUNTERS, data: data.counts ?? {} });
  }, [data]);
}
