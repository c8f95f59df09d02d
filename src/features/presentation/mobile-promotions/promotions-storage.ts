import { defer } from 'rxjs';
import type { PromotionsStorageService } from '@/data-access/promotions/promotions-service';
import { storage } from '@/platform/storage/storage';

/** Where the device keeps how often each promotion has been seen. */
export class PromotionsStorage implements PromotionsStorageService {
  getItem(key: string) {
    return defer(() => storage.getItem(key));
  }

  setItem(key: string, text: string) {
    return defer(() => storage.setItem(key, text));
  }
}

export const promotionsStorage = new PromotionsStorage();
