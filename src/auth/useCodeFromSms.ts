import { useEffect, useEffectEvent } from 'react';

import { listenForSms } from '../platform/incomingSms';
import { codeInSms } from './codeInSms';

/** Takes the code out of the message that brings it, where a phone lets the app read it. */
export function useCodeFromSms(found: (code: string) => void) {
  const hear = useEffectEvent((message: string) => {
    const code = codeInSms(message);
    if (code) found(code);
  });
  useEffect(() => listenForSms((message) => hear(message)), []);
}
