import {
  AuthorizationStatus,
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  type RemoteMessage,
  requestPermission,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging';
import { storage } from '../storage/storage';
import type { Push, PushMessage } from './push';

/** Under this key stands the message whose tap has started the app last. */
const STARTED_BY = 'started-by-message';

export function createPhonePush(): Push {
  const messaging = getMessaging();
  // iOS hands over the message whose tap started the app in both ways.
  const tapped = new Set<string>();
  const isNew = ({ messageId }: RemoteMessage) => {
    if (!messageId) return true;
    const isFirst = !tapped.has(messageId);
    tapped.add(messageId);
    return isFirst;
  };
  return {
    requestPermission: async () => {
      const status = await requestPermission(messaging);
      return status === AuthorizationStatus.AUTHORIZED || status === AuthorizationStatus.PROVISIONAL;
    },
    getToken: () => getToken(messaging),
    getInitialNotification: async () => {
      const message = await getInitialNotification(messaging);
      if (!message || !isNew(message) || (await hasStartedBefore(message))) return null;
      return toPushMessage(message);
    },
    onNotificationOpened: (listener) =>
      onNotificationOpenedApp(messaging, (message) => {
        if (isNew(message)) listener(toPushMessage(message));
      }),
    onMessage: (listener) => onMessage(messaging, (message) => listener(toPushMessage(message))),
    setBackgroundMessageHandler: (handler) =>
      setBackgroundMessageHandler(messaging, (message) => handler(toPushMessage(message))),
  };
}

/**
 * Android hands the message over again when the app starts itself anew, as after a sign-out, and when people take it from
 * the list of recent apps days later.
 */
async function hasStartedBefore({ messageId }: RemoteMessage) {
  if (!messageId) return false;
  const last = await storage.getItem(STARTED_BY).catch(() => null);
  if (last === messageId) return true;
  storage
    .setItem(STARTED_BY, messageId)
    .catch((error) => console.warn('Failed to note a message due to:', error));
  return false;
}

function toPushMessage({ data = {} }: RemoteMessage): PushMessage {
  const texts = Object.entries(data).flatMap(([name, value]) =>
    typeof value === 'string' ? [[name, value] as const] : [],
  );
  return { data: Object.fromEntries(texts) };
}
