import { createMemoryStorage } from './memory-storage';

/** Small texts that outlive the app. The operations end in the order in which they were started. */
export type KeyValueStorage = {
  getItem: (key: string) => Promise<string | null>;
  setItem: (key: string, value: string) => Promise<void>;
  removeItem: (key: string) => Promise<void>;
  /** Removes every key, whoever wrote it. */
  clear: () => Promise<void>;
};

export const storage: KeyValueStorage = createMemoryStorage();

export function installStorage(adapter: KeyValueStorage) {
  Object.assign(storage, adapter);
}
