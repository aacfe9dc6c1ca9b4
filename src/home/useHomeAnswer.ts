import { useEffect, useEffectEvent } from 'react';

import { showError } from '../core/messages';
import { errorText, type Done } from '../core/request';
import { useAnswer } from '../core/useAnswer';
import { useOnReturn } from '../core/useOnReturn';

/** What a home shows, asked for again whenever the customer comes back to it. */
export function useHomeAnswer<Args extends unknown[], T>(
  ask: ((...args: [...Args, ...Done<T>]) => Promise<unknown>) | undefined,
  ...args: Args
) {
  const answer = useAnswer(ask, ...args);
  useOnReturn(answer.reload);

  // Rows that are already there stay, so the failure is told over them.
  const tell = useEffectEvent(() => {
    if (answer.failure && answer.data) showError(errorText(answer.failure));
  });
  useEffect(() => tell(), [answer.failure]);
  return answer;
}
