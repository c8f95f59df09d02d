import { developerMenu } from '@/platform/developer-menu/developer-menu';
import { restart } from '@/platform/restart/restart';
import { storage } from '@/platform/storage/storage';

/** Lets a developer start like somebody who has just got the app. */
export function addClearLocalStorageDevItem() {
  developerMenu.addItem('Clear local storage', async () => {
    await storage.clear();
    restart();
  });
}
