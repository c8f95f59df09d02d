import type { KeyValueStorage } from './storage';

export function createMemoryStorage(content: Record<string, string> = {}): KeyValueStorage {
  const items = new Map(Object.entries(content));
  return {
    getItem: async (key) => items.get(key) ?? null,
    setItem: async (key, value) => {
      items.set(key, value);
    },
    removeItem: async (key) => {
      items.delete(key);
    },
    clear: async () => items.clear(),
  };
}
