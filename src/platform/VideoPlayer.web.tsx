/*
 * Plays a device file in the browser's own video element. Turning `isPaused` on pauses it, but
 * turning it off doesn't resume it.
 */
import { useEffect, useRef } from 'react';

import type { VideoPlayerProps } from './VideoPlayer';

export function VideoPlayer({ path, title, isPaused }: VideoPlayerProps) {
  const player = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (isPaused) player.current!.pause();
  }, [isPaused]);

  return (
    <video
      ref={player}
      src={path}
      aria-label={title}
      controls
      playsInline
      style={{ width: '100%', height: '100%' }}
    />
  );
}
