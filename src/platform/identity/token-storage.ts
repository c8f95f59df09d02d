import type { KeyValueStorage } from '../storage/storage';

/** The phone's own place for secrets. A key holds letters, digits and . - _ only. */
export type ProtectedStorage = Omit<KeyValueStorage, 'clear'>;

export type TokenStorage = ReturnType<typeof createTokenStorage>;

/** Under these keys the identity client kept its tokens among the app's settings. */
const OLD_PREFIX = '@MemoryStorage:';
const MARK = 'protected';

/**
 * Keeps login tokens in the protected storage, and a mark for each where the token itself stood before. So whoever
 * signed in with an earlier version stays signed in, and nobody is signed in any more after the app was removed,
 * which some phones' protected storage outlives.
 */
export function createTokenStorage(protectedStorage: ProtectedStorage, plainStorage: KeyValueStorage) {
  const known = new Set<string>();

  const setItem = async (key: string, value: string) => {
    known.add(key);
    await protectedStorage.setItem(toProtectedKey(key), value);
    await plainStorage.setItem(OLD_PREFIX + key, MARK);
  };
  const removeItem = async (key: string) => {
    known.delete(key);
    // Without its mark a token counts as gone, even if the protected storage fails.
    await plainStorage.removeItem(OLD_PREFIX + key);
    await protectedStorage.removeItem(toProtectedKey(key));
  };

  return {
    setItem,
    removeItem,
    getItem: async (key: string): Promise<string | null> => {
      const kept = await plainStorage.getItem(OLD_PREFIX + key);
      if (kept === MARK) return protectedStorage.getItem(toProtectedKey(key));
      if (kept !== null) {
        await setItem(key, kept).catch((error) => console.warn('Failed to protect a login due to:', error));
      }
      return kept;
    },
    clear: async () => {
      for (const key of known) await removeItem(key);
    },
  };
}

function toProtectedKey(key: string) {
  return key.replace(/[^\w.-]/g, (character) => `_${character.charCodeAt(0)}_`);
}
