import { useEffect, useEffectEvent } from 'react';

import { showError } from '../messages';
import { errorText } from './request';
import type { Answer } from './useAnswer';

/** What an earlier answer has brought stays on the page, so that a failure since then is told over it. */
export function useToldFailure({ data, failure }: Answer<unknown>) {
  const tell = useEffectEvent(() => {
    if (failure && data) showError(errorText(failure));
  });
  useEffect(() => tell(), [failure]);
}
