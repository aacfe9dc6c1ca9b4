import { useEffect, useState, type PropsWithChildren } from 'react';

import { listenForOpenedMessages, preparePush } from './pushIntake';

/** Draws the app once the push permission and the message that opened the app are settled. */
export function NotificationInitialize({ children }: PropsWithChildren) {
  const [ready, setReady] = useState(false);

  useEffect(() => {
    preparePush().then(() => setReady(true));
    return listenForOpenedMessages();
  }, []);

  return ready ? children : null;
}
