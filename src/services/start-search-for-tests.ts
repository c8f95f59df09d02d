import { loadOnDevice } from '@/foundation/load-on-device-for-tests';
import type { Device } from '@/platform/device/device';
import type { Foreground } from '@/platform/foreground/foreground';
import type { KeyValueStorage } from '@/platform/storage/storage';

type Start<More> = {
  origin?: string;
  device?: Partial<Device>;
  storage?: KeyValueStorage;
  foreground?: Partial<Foreground>;
  /** Loads what else a test needs of the same start. */
  more?: () => More;
};

let endStarted: (() => void)[] = [];

/** The search as a start of the app makes it, on a phone unless told otherwise. */
export function startSearch<More = object>({
  origin = '',
  device = {},
  storage,
  foreground,
  more,
}: Start<More> = {}) {
  process.env.EXPO_PUBLIC_SAMPLE_BACKEND = origin;
  return loadOnDevice(device, () => {
    if (storage) require('@/platform/storage/storage').installStorage(storage);
    if (foreground) require('@/platform/foreground/foreground').installForeground(foreground);
    letItEnd();
    return {
      ...(require('./mobile-search/mobile-search-store') as typeof import('./mobile-search/mobile-search-store')),
      ...(require('./mobile-search/mobile-search-service') as typeof import('./mobile-search/mobile-search-service')),
      ...(require('./user-searches/user-searches-store') as typeof import('./user-searches/user-searches-store')),
      ...(require('./user-searches/user-searches-service') as typeof import('./user-searches/user-searches-service')),
      ...(require('@/data-access/search/search-store') as typeof import('@/data-access/search/search-store')),
      ...(require('@/data-access/user/user-store') as typeof import('@/data-access/user/user-store')),
      ...(require('@/data-access/user/users-service') as typeof import('@/data-access/user/users-service')),
      ...(require('@/foundation/mobile-toasts/toasts-store') as typeof import('@/foundation/mobile-toasts/toasts-store')),
      ...(more?.() as More),
    };
  });
}

/** From then on what was started neither asks, hears nor stores anything, whatever it had still waited for. */
export function endSearches() {
  for (const end of endStarted) end();
  endStarted = [];
}

function letItEnd() {
  const { httpClient } =
    require('@/platform/http/http-client') as typeof import('@/platform/http/http-client');
  let hasEnded = false;
  const unlessEnded = <Value>(value: Value) => (hasEnded ? new Promise<never>(() => {}) : value);
  const { storage } = require('@/platform/storage/storage') as typeof import('@/platform/storage/storage');
  const { getItem, setItem } = storage;
  Object.assign(storage, {
    getItem: async (key: string) => unlessEnded(await getItem(key)),
    setItem: async (key: string, value: string) => setItem(await unlessEnded(key), value),
  });
  httpClient.interceptors.request.use(unlessEnded);
  httpClient.interceptors.response.use(unlessEnded, async (error) => {
    await unlessEnded(error);
    throw error;
  });
  endStarted.push(() => {
    hasEnded = true;
  });
}
