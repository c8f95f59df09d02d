import { deserializeUserSearches, serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { storage } from '@/platform/storage/storage';
import type { StateStorage } from '@/state/persist-store';

/** Keeps the state of a store on the device, with the sets that recent and saved searches hold. */
export const asyncStorageStrategy = {
  getItem: async (key) => deserializeUserSearches((await storage.getItem(key)) ?? 'null'),
  setItem: (key, value) => storage.setItem(key, serializeUserSearches(value)),
  removeItem: (key: string) => storage.removeItem(key),
} satisfies StateStorage & { removeItem: unknown };
