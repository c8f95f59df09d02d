import { createMemoryStorage } from '../storage/memory-storage';
import { installStorage } from '../storage/storage';
import { createPhonePush } from './phone-push';

const message = { messageId: '1', data: { route: 'address' } };
let tap: (tapped: object) => void;

jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getInitialNotification: async () => message,
  onNotificationOpenedApp: (_messaging: object, listener: typeof tap) => {
    tap = listener;
  },
}));

beforeEach(() => installStorage(createMemoryStorage()));

it('hands over a tapped message once, though iOS tells of the one that started the app twice', async () => {
  const push = createPhonePush();
  const open = jest.fn();
  push.onNotificationOpened(open);
  expect(await push.getInitialNotification()).toEqual({ data: message.data });
  tap(message);
  expect(open).not.toHaveBeenCalled();
  tap({ ...message, messageId: '2' });
  expect(open).toHaveBeenCalledTimes(1);
});

it('opens nothing again at a later start, though Android still tells of the message', async () => {
  expect(await createPhonePush().getInitialNotification()).toEqual({ data: message.data });
  expect(await createPhonePush().getInitialNotification()).toBeNull();
});
