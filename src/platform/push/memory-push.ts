import { createListeners } from '../listeners';
import type { Push, PushMessage } from './push';

type Options = { token?: string | null; initialNotification?: PushMessage | null };

/** Push without a sender. What a test sends with `receive`, `open` and `receiveInBackground` arrives at the listeners. */
export function createMemoryPush({ token = null, initialNotification = null }: Options = {}) {
  const opened = createListeners<PushMessage>();
  const received = createListeners<PushMessage>();
  let inBackground: (message: PushMessage) => Promise<unknown> = async () => {};

  return {
    requestPermission: async () => token !== null,
    getToken: async () => token,
    getInitialNotification: async () => initialNotification,
    onNotificationOpened: opened.add,
    onMessage: received.add,
    setBackgroundMessageHandler: (handler) => {
      inBackground = handler;
    },
    open: opened.notify,
    receive: received.notify,
    receiveInBackground: (message: PushMessage) => inBackground(message),
  } satisfies Push & Record<string, unknown>;
}
