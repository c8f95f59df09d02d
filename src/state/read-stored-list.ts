import { storage } from '@/platform/storage/storage';

/** What is kept on the device as JSON, without the items that are none. A text that can't be read today never can be. */
export async function readStoredList<Item>(
  key: string,
  isItem: (stored: Partial<Item> | null) => stored is Item,
): Promise<Item[]> {
  const text = await storage.getItem(key);
  try {
    const stored: unknown = JSON.parse(text ?? '[]');
    return Array.isArray(stored) ? stored.filter(isItem) : [];
  } catch {
    return [];
  }
}
