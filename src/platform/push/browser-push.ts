import { createListeners } from '../listeners';
import { randomId } from '../random-id/random-id';
import type { Push, PushMessage } from './push';

/**
 * The sample backend sends the messages. As on a phone, a message is shown only while the app is out of sight,
 * and a press on it brings the app back.
 */
export function createBrowserPush(eventsUrl: string): Push {
  const token = `browser-${randomId()}`;
  const opened = createListeners<PushMessage>();
  const received = createListeners<PushMessage>();
  let handleInBackground: (message: PushMessage) => Promise<unknown> = async () => {};

  const receive = (message: PushMessage) => {
    if (document.visibilityState === 'visible') return received.notify(message);
    handleInBackground(message);
    if (!mayNotify()) return;
    const notification = new Notification('Kalvora', { body: 'Der er nyt om en bolig, du følger.' });
    notification.onclick = () => {
      window.focus();
      notification.close();
      opened.notify(message);
    };
  };

  let events: EventSource | undefined;
  const listenTo = (listeners: typeof opened) => (listener: (message: PushMessage) => void) => {
    if (!events) {
      events = new EventSource(eventsUrl);
      events.onmessage = ({ data }) => receive(JSON.parse(data));
    }
    return listeners.add(listener);
  };

  return {
    requestPermission: async () =>
      'Notification' in window && (await Notification.requestPermission()) === 'granted',
    // Browsers have no such address until people allow messages.
    getToken: async () => (mayNotify() ? token : null),
    getInitialNotification: async () => null,
    onNotificationOpened: listenTo(opened),
    onMessage: listenTo(received),
    setBackgroundMessageHandler: (handler) => {
      handleInBackground = handler;
    },
  };
}

function mayNotify() {
  return 'Notification' in window && Notification.permission === 'granted';
}
