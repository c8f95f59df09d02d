import { loadOnDevice } from '@/foundation/load-on-device';
import type { Device } from '@/platform/device/device';
import type { KeyValueStorage } from '@/platform/storage/storage';

type Start = { device?: Partial<Device>; storage?: KeyValueStorage };

/** The search as a start of the app makes it, on a phone unless told otherwise, with this backend. */
export function startSearch(origin: string, { device = {}, storage }: Start = {}) {
  process.env.EXPO_PUBLIC_SAMPLE_BACKEND = origin;
  return loadOnDevice(device, () => {
    if (storage) require('@/platform/storage/storage').installStorage(storage);
    const { mobileSearchStore }: typeof import('./mobile-search/mobile-search-store') =
      require('./mobile-search/mobile-search-store');
    const { mobileSearchService }: typeof import('./mobile-search/mobile-search-service') =
      require('./mobile-search/mobile-search-service');
    return { mobileSearchStore, mobileSearchService };
  });
}

/** Waits for what follows from a command. */
export async function until(isReached: () => boolean, timeoutMs = 5000) {
  const deadline = Date.now() + timeoutMs;
  while (!isReached()) {
    if (Date.now() > deadline) throw new Error(`Still waiting for: ${isReached}`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
}
