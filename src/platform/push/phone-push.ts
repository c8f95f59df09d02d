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
import type { Push, PushMessage } from './push';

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
      return message && isNew(message) ? toPushMessage(message) : null;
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

function toPushMessage({ data = {} }: RemoteMessage): PushMessage {
  const texts = Object.entries(data).flatMap(([name, value]) =>
    typeof value === 'string' ? [[name, value] as const] : [],
  );
  return { data: Object.fromEntries(texts) };
}
