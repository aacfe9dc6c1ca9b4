import type { PushMessage } from '../core/PushMessage';

/** The browser gets no push messages; its sample token goes the way of a real one. */
export const pushMessages = {
  askPermission: async () => true,
  deviceToken: async () => 'browser-sample-token',
  openingMessage: async (): Promise<PushMessage | null> => null,
  onOpened: (_listener: (message: PushMessage) => void) => () => {},
};
