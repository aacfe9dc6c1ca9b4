import type { ReactNode } from 'react';

import { errorText } from '../../core/requests/request';
import type { Answer } from '../../core/requests/useAnswer';
import { Loader } from './Loader';
import { LoadFailed } from './LoadFailed';

interface LoadedProps<T> {
  answer: Answer<T>;
  children: (data: T) => ReactNode;
  /** The way out of a page that is nothing without the answer, which the server may never give. */
  onBack?: () => void;
}

/** Shows what an answer has brought, and before that its loading or its failure. */
export function Loaded<T>({ answer, children, onBack }: LoadedProps<T>) {
  const { data, loading, failure = {}, reload } = answer;
  if (data != null) return children(data);
  if (loading) return <Loader animationLoader closeOpacity />;
  return <LoadFailed text={errorText(failure)} onRetry={reload} onBack={onBack} />;
}
