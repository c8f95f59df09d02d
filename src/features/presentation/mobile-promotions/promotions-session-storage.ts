import { defer, type Observable, of, switchMap } from 'rxjs';
import {
  PROMOTIONS_SESSION_ID_MAX_AGE,
  type PromotionsSessionStorageService,
} from '@/data-access/promotions/promotions-session-service';
import { randomId } from '@/platform/random-id/random-id';
import { storage } from '@/platform/storage/storage';

/** When the session began, in milliseconds since 1970. */
type Session = [id: string, createdAt: number];

const STORAGE_KEY = 'promotions_session';

/** Keeps the session on the device. It ends some time after its beginning, however often it is asked for. */
export class PromotionsSessionStorage implements PromotionsSessionStorageService {
  getSessionID(): Observable<string> {
    return defer(() => storage.getItem(STORAGE_KEY)).pipe(
      switchMap((text) => {
        const session = this.fromStrorageValue(text ?? '');
        return session && !this.isSessionExpired(session[1]) ? of(session[0]) : this.generateSessionID();
      }),
    );
  }

  isSessionExpired(createdAt: number): boolean {
    return Date.now() - createdAt > PROMOTIONS_SESSION_ID_MAX_AGE;
  }

  generateSessionID(): Observable<string> {
    return defer(async () => {
      const id = randomId();
      await storage.setItem(STORAGE_KEY, this.toStorageValue([id, Date.now()]));
      return id;
    });
  }

  fromStrorageValue(text: string): Session | undefined {
    if (!text) return undefined;
    const [id = '', createdAt = ''] = text.split(';');
    return [id, Number.parseInt(createdAt, 10)];
  }

  toStorageValue(session: Session): string {
    return session.join(';');
  }
}

export const promotionsSessionStorage = new PromotionsSessionStorage();
