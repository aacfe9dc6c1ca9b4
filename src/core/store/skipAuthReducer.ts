/*
 * Holds one flag, which is false again at each start because createAppStore doesn't persist it.
 */
import { sliceReducer } from './sliceReducer';

export interface SkipAuthPayloads {
  SKIP_AUTH: { data: boolean };
}

export const skipAuthReducer = sliceReducer<{ skipAuth: boolean }, SkipAuthPayloads>(
  { skipAuth: false },
  { SKIP_AUTH: (slice, { data }) => void (slice.skipAuth = data) },
);
