import type { Done } from '../core/request';
import { useAnswer } from '../core/useAnswer';
import { useOnReturn } from '../core/useOnReturn';
import { useToldFailure } from '../core/useToldFailure';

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
