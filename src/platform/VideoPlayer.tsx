import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoPlayerProps {
  /** Its file on the device. */
  path: string;
  /** What a screen reader calls it. */
  title: string;
  /** A page that stays open behind another one must not be heard. */
  isPaused: boolean;
}

/** Fills its box, and plays when the customer starts it. */
export function VideoPlayer({ path, title, isPaused }: VideoPlayerProps) {
  const player = useVideoPlayer(path);
  useEffect(() => {
    if (isPaused) player.pause();
  }, [player, isPaused]);

  return <VideoView player={player} aria-label={title} style={styles.player} />;
}

const styles = StyleSheet.create({ player: { flex: 1 } });
