import { useRef, useState } from 'react';

import { strings } from '../core/localisation/Localization';
import { showError } from '../core/messages';
import { errorText, type Done } from '../core/requests/request';
import { useBusy } from '../core/requests/useBusy';
import { useCountdown } from '../core/useCountdown';
import type { CodeChannel } from './codeChannels';

export const CODE_LENGTH = 4;

/** Has a code sent to the phone. Without a channel the server chooses. */
type SendCode = (channel: CodeChannel | undefined, ...done: Done<unknown>) => Promise<unknown>;

interface CodeRequests {
  send: SendCode;
  /** Sends the next ones, where that is another request. */
  resend?: SendCode;
  /** Brings nothing when the code is refused. */
  check: (code: string) => Promise<unknown>;
  /** Whether the last digit checks the code without a press on the button. */
  checksWhenComplete?: boolean;
  /** Milliseconds from the choice of a channel until its code is sent. */
  delay?: number;
}

export type CodeEntry = ReturnType<typeof useCodeEntry>;

/** A one-time code: by which way it comes, when it may be sent again, and what has been typed of it. */
export function useCodeEntry({
  send,
  resend = send,
  check,
  checksWhenComplete = true,
  delay = 500,
}: CodeRequests) {
  const [code, setCode] = useState('');
  const [channel, setChannel] = useState<CodeChannel>();
  const [wasSent, setWasSent] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const [secondsLeft, restartCountdown] = useCountdown(59);

  const sendBy = (way: CodeChannel | undefined, request: SendCode) => {
    setHasFailed(false);
    return request(
      way,
      () => {
        setWasSent(true);
        restartCountdown();
      },
      (failure) => {
        setHasFailed(true);
        showError(errorText(failure, way === 'whatsapp' ? 'WhatsappError' : 'SMSError'));
      },
    );
  };
  const [sendAgain] = useBusy(() => sendBy(channel, wasSent ? resend : send));

  /** The code to be checked next, which may be corrected while another is being checked. */
  const wanted = useRef('');
  const [checkWanted, checking] = useBusy(async () => {
    let checked: string;
    let confirmed: unknown;
    do {
      checked = wanted.current;
      confirmed = await check(checked);
    } while (!confirmed && wanted.current && wanted.current !== checked);
  });
  const confirm = (typed: string) => {
    wanted.current = typed;
    checkWanted();
  };

  return {
    code,
    setCode,
    type(typed: string) {
      // Typing on over a complete code changes nothing.
      if (typed === code) return;
      setCode(typed);
      wanted.current = '';
      if (checksWhenComplete && typed.length === CODE_LENGTH) confirm(typed);
    },
    channel,
    channelName: channel === 'whatsapp' ? 'Whatsapp' : strings('SMS'),
    /** A code goes out for each new choice, or if the last one didn't; a closed question changes nothing. */
    choose(chosen: CodeChannel | undefined) {
      if (!chosen || (chosen === channel && !hasFailed)) return;
      setHasFailed(false);
      setChannel(chosen);
      setTimeout(() => sendBy(chosen, send), delay);
    },
    secondsLeft,
    sendAgain,
    confirm: () => confirm(code),
    checking,
  };
}
