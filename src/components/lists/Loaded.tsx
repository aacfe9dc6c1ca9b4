import type { ReactNode } from 'react';

import { errorText } from '../../core/request';
import type { Answer } from '../../core/useAnswer';
import { Loader } from './Loader';
import { LoadFailed } from './LoadFailed';

interface LoadedProps<T> {
  answer: Answer<T>;
  children: (data: T) => ReactNode;
}

/** Shows what an answer has brought, and before that its loading or its failure. */
export function Loaded<T>({ answer, children }: LoadedProps<T>) {
  const { data, loading, failure = {}, reload } = answer;
  if (data != null) return children(data);
  if (loading) return <Loader animationLoader closeOpacity />;
  return <LoadFailed text={errorText(failure)} onRetry={reload} />;
}
