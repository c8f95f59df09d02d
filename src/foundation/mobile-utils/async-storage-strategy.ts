import { deserializeUserSearches, serializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import { storage } from '@/platform/storage/storage';
import type { StateStorage } from '@/state/persist-store';

/** Keeps the state of a store on the device, with the sets that recent and saved searches hold. */
export const asyncStorageStrategy = {
  getItem: async (key) => {
    const text = (await storage.getItem(key)) ?? 'null';
    try {
      return deserializeUserSearches(text);
    } catch (error) {
      // It stays beside what is stored from now on: a text that can't be read today never can be.
      console.warn(`What was stored under "${key}" is kept aside due to:`, error);
      await storage.setItem(`${key}.unreadable`, text);
      return null;
    }
  },
  setItem: (key, value) => storage.setItem(key, serializeUserSearches(value)),
  removeItem: (key: string) => storage.removeItem(key),
} satisfies StateStorage & { removeItem: unknown };
