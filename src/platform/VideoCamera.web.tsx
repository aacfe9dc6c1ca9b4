import { useEffect } from 'react';

import type { VideoCameraProps } from './VideoCamera';
import { chooseVideo } from './videos.web';

/** Phones open their own camera; elsewhere a file chooser stands in for it. */
export function VideoCamera({ onReady }: Pick<VideoCameraProps, 'onReady'>) {
  useEffect(() => {
    onReady({ record: () => chooseVideo({ capture: 'environment' }), stop() {} });
  }, [onReady]);
  return null;
}
