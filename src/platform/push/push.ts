import { createMemoryPush } from './memory-push';

export type PushMessage = { data?: Readonly<Record<string, string>> };
type Unsubscribe = () => void;

export type Push = {
  /** Tells if messages may be shown. */
  requestPermission: () => Promise<boolean>;
  /** The address of this device; nothing in a build without push. */
  getToken: () => Promise<string | null>;
  /** The message whose tap started the app. */
  getInitialNotification: () => Promise<PushMessage | null>;
  /** A message was tapped while the app was running. */
  onNotificationOpened: (listener: (message: PushMessage) => void) => Unsubscribe;
  /** A message came while the app was in front. */
  onMessage: (listener: (message: PushMessage) => void) => Unsubscribe;
  /** A message came while the app was in the background. Set it before the root component is registered. */
  setBackgroundMessageHandler: (handler: (message: PushMessage) => Promise<unknown>) => void;
};

export const push: Push = createMemoryPush();

export function installPush(adapter: Push) {
  Object.assign(push, adapter);
}
