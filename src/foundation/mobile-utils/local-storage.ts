import { storage } from '@/platform/storage/storage';

/** The key under which a small value is kept on the device, as JSON. */
export function localStorageKey(name: string): string {
  return `@vrn_${name}`;
}

/** Nothing when the value is absent or can't be read. */
export async function readLocalStorage<Value>(name: string): Promise<Value | undefined> {
  try {
    const text = await storage.getItem(localStorageKey(name));
    return text === null ? undefined : (JSON.parse(text) ?? undefined);
  } catch (error) {
    console.warn('get storage error: ', error);
    return undefined;
  }
}

/** Tells if the value could be stored. No value is stored as null, which reads as absent. */
export async function writeLocalStorage(name: string, value: unknown): Promise<boolean> {
  try {
    await storage.setItem(localStorageKey(name), JSON.stringify(value ?? null));
    return true;
  } catch (error) {
    console.warn('set storage error: ', error);
    return false;
  }
}
