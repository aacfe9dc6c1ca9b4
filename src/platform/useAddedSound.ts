import { createAudioPlayer, setAudioModeAsync, type AudioPlayer } from 'expo-audio';
import { useEffect } from 'react';
import { Vibration } from 'react-native';

let loading: Promise<AudioPlayer | undefined> | undefined;

async function load() {
  try {
    // Music that the customer listens to goes on.
    await setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: false });
    return createAudioPlayer(require('../assets/sounds/hello.mp3'));
  } catch (error) {
    console.warn('load sound:', error);
  }
}

async function playAdded() {
  Vibration.vibrate(50);
  try {
    const player = await loading;
    await player?.seekTo(0);
    player?.play();
  } catch (error) {
    console.warn('play sound:', error);
  }
}

/** Tells by sound and touch that something was added. The first page that may do so loads the sound. */
export function useAddedSound() {
  useEffect(() => {
    loading ??= load();
  }, []);
  return playAdded;
}
