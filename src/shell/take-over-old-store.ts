import { deserializeUserSearches } from '@/domain/shared-utils/user-searches-text';
import type { UserConfigService } from '@/foundation/mobile-user-config/user-config-service';
import { storage } from '@/platform/storage/storage';
import type { UserSearchesService } from '@/services/user-searches/user-searches-service';

const OLD_STORE = 'kv-app-store';

type Heirs = {
  userSearchesService: Pick<UserSearchesService, 'migrateFromLegacyStore'>;
  userConfigService: Pick<UserConfigService, 'migrateFromLegacyStore'>;
};

/** An older version of the app kept everything in one record. Its parts go to those who keep them now. */
export async function takeOverOldStore({ userSearchesService, userConfigService }: Heirs) {
  try {
    const text = (await storage.getItem(OLD_STORE)) ?? '{}';
    const { userSearches, userConfigMobile } = deserializeUserSearches(text);
    const recentSearches = userSearches?.unsavedSearches;
    if (recentSearches) await userSearchesService.migrateFromLegacyStore(recentSearches);
    if (userConfigMobile) await userConfigService.migrateFromLegacyStore(userConfigMobile);

    // They are in their new place by now. Read anew, as the reader for searches changes fields that only look like theirs.
    const { userSearches: _searches, userConfigMobile: _config, ...others } = JSON.parse(text);
    await storage.setItem(OLD_STORE, JSON.stringify(others));
  } catch (error) {
    console.warn('Failed to take over the old store due to:', error);
  }
}
