import { delay, EMPTY, filter, map, pairwise, switchMap, timer } from 'rxjs';
import { whileSignedIn } from '@/data-access/user/user-session';
import { settings } from '@/settings';
import { setProp } from '@/state/entity-store';
import { backendSearches } from './backend-searches';
import { isOfPresentUser, isOfThisStart, type SearchWish, takeUp } from './search-wishes';
import { userSearchesPersist, userSearchesStore } from './user-searches-store';

/** Of several tabs one has to be the first, and to have written it down before the next one looks. */
const turnMs = Math.random() * 3000;

/**
 * Sees to what the app could not do before it ended, or another tab of the browser before it was closed. A tab that is still
 * there has had its answer when a request can take no longer, and has taken the wish off the device.
 */
export function takeOverLeftWishes() {
  const nextLeftMs$ = userSearchesStore.select(({ wishes }) => nextLeftMs(wishes));
  whileSignedIn(() =>
    userSearchesPersist.initialized$.pipe(
      switchMap(() => nextLeftMs$),
      switchMap((timeMs) =>
        timeMs
          ? timer(new Date(timeMs)).pipe(
              delay(turnMs),
              map(() => timeMs),
            )
          : EMPTY,
      ),
    ),
  ).subscribe(async (timeMs) => {
    const isRead = await userSearchesPersist.readAnew();
    if (isRead) userSearchesStore.update(setProp('wishes', (held) => takeOver(held, timeMs)));
  });
  // What came of the others' wishes only the backend knows.
  whileSignedIn(() =>
    nextLeftMs$.pipe(
      pairwise(),
      filter(([before]) => before !== undefined),
    ),
  ).subscribe(() => backendSearches.fetchAnew());
}

/** Not before the last one was left: taken over one by one, a search could end with a name that people had changed since. */
function nextLeftMs(wishes: readonly SearchWish[]) {
  const others = wishes.filter(isOfAnotherStart);
  return others.length > 0 ? Math.max(...others.map(leftMs)) : undefined;
}

function takeOver(wishes: readonly SearchWish[], timeMs: number): SearchWish[] {
  return wishes.map((wish) => (isOfAnotherStart(wish) && leftMs(wish) <= timeMs ? takeUp(wish) : wish));
}

function isOfAnotherStart(wish: SearchWish) {
  return !isOfThisStart(wish) && isOfPresentUser(wish);
}

function leftMs({ sinceMs }: SearchWish) {
  return sinceMs + settings.requestTimeoutMs;
}
