import { addListener, getOtp, removeListener } from 'react-native-otp-verify';

/** Hears the next message that was sent to this app. Answers how to stop listening. */
export function listenForSms(heard: (message: string) => void) {
  let listening = true;
  const stop = () => {
    if (listening) removeListener();
    listening = false;
  };
  getOtp()
    .then((started) => {
      if (!started || !listening) return;
      addListener((message) => {
        stop();
        heard(message);
      });
    })
    // Then the customer types the code.
    .catch((error: Error) => console.warn('sms:', error.message));
  return stop;
}
