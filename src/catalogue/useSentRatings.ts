import { useRef } from 'react';

import { after, DOUBLE_TAP } from '../core/after';
import { showError } from '../core/messages';
import type { Fields } from '../core/requests/ApiClient';
import { errorText, type Failure } from '../core/requests/request';
import { addRate } from './shopRequests';

/** Ratings go out while the customer goes on to the next question. What became of them is told at the end. */
export function useSentRatings() {
  const underWay = useRef<Promise<unknown>[]>([]);
  const failure = useRef<Failure>(undefined);

  const send = (body: Fields, succeeded?: () => void) => {
    const fail = (why: Failure) => {
      failure.current ??= why;
    };
    underWay.current.push(addRate(body, succeeded, fail));
  };

  /** To be waited for when the panel has closed, which would cover the message. */
  const outcome = async () => {
    // A second tap must not open again what the first has closed.
    await Promise.all([after(DOUBLE_TAP), ...underWay.current]);
    if (failure.current) showError(errorText(failure.current));
    underWay.current = [];
    failure.current = undefined;
  };
  return { send, outcome };
}
