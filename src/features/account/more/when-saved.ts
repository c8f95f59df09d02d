import { combineLatest, filter, firstValueFrom, timeout } from 'rxjs';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { toastsStore } from '@/foundation/mobile-toasts/toasts-store';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { userSearchesQuery } from '@/services/user-searches/user-searches-query';

/** Whoever hands the device on is not kept waiting for a backend that is out of order. */
const LONGEST_WAIT_MS = 10_000;

/**
 * Ends when the backend has answered all that people saved, changed or deleted, or takes too long. Gives false when they
 * were told of a failure meanwhile.
 */
export async function whenSaved(): Promise<boolean> {
  const toldBefore = personalErrors();
  const underWay$ = combineLatest([
    userSearchesQuery.dueWishes$,
    mobileFavoritesQuery.underWay$,
    authQuery.consentsUnderWay$,
  ]);
  const isSaved$ = underWay$.pipe(
    filter(([wishes, hearts, consents]) => wishes.length + hearts.size + consents.length === 0),
    timeout({ first: LONGEST_WAIT_MS }),
  );
  await firstValueFrom(isSaved$).catch(() => console.log('[whenSaved()] Something is still under way'));
  return personalErrors().every((id) => toldBefore.includes(id));
}

function personalErrors() {
  return [...toastsStore.value.entities.values()]
    .filter(({ type, isImpersonal }) => type === FlashMessageType.Error && !isImpersonal)
    .map(({ id }) => id);
}
