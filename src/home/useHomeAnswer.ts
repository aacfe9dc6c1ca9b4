import type { Done } from '../core/requests/request';
import { useAnswer } from '../core/requests/useAnswer';
import { useToldFailure } from '../core/requests/useToldFailure';
import { useOnReturn } from '../core/routing/useOnReturn';

/** What a home shows, asked for again whenever the customer comes back to it. */
export function useHomeAnswer<Args extends unknown[], T>(
  ask: ((...args: [...Args, ...Done<T>]) => Promise<unknown>) | undefined,
  ...args: Args
) {
  const answer = useAnswer(ask, ...args);
  useOnReturn(answer.reload);
  useToldFailure(answer);
  return answer;
}
