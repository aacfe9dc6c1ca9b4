/*
 * Vibrates and plays one audio element, which all users of the hook share; the first mount creates
 * it.
 */
import { useEffect } from 'react';
import { Vibration } from 'react-native';

let sound: HTMLAudioElement | undefined;

async function playAdded() {
  Vibration.vibrate(50);
  try {
    // Browsers may refuse sound before the customer has touched the page; that ends in the warning
    // below.
    await sound?.play();
  } catch (error) {
    console.warn('play sound:', error);
  }
}

export function useAddedSound() {
  useEffect(() => {
    sound ??= new Audio(require('../assets/sounds/hello.mp3'));
  }, []);
  return playAdded;
}
