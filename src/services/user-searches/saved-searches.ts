import { catchError, EMPTY, type Observable, switchMap, takeUntil, tap } from 'rxjs';
import { signedOut$, whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import type { UserSearch } from '@/domain/search/user-search';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { setProp, setProps } from '@/state/entity-store';
import { checkSession } from '../mobile-auth/check-session';
import { backendSearches } from './backend-searches';
import { saveNewSearch } from './save-new-search';
import { searchRecording } from './search-recording';
import { nextWish, type SearchWishes, savedAsWanted } from './search-wishes';
import { deleteSearch, isIn, updateSearches } from './user-search-lists';
import { userSearchesPersist, userSearchesStore } from './user-searches-store';

const FAILURES = {
  searchesBeingSaved: {
    title: 'Søgning kunne ikke gemmes',
    log: 'Failed to save user search due to:',
  },
  searchesBeingChanged: {
    title: 'Søgning kunne ikke opdateres',
    log: '[doUpdate()] Failed to save user search due to:',
  },
  searchesBeingDeleted: {
    title: 'Søgning kunne ikke slettes',
    log: '[doDeletion()] Failed to delete user saved search due to:',
  },
} satisfies { [kind in keyof SearchWishes]?: object };

type Kind = keyof typeof FAILURES;

/**
 * Saves, changes and deletes searches. What people want stands in the store until the backend has taken or refused it,
 * so the lists show it at once and go back by themselves. Recent searches never leave the device.
 */
class SavedSearches {
  /** The ids at the backend of those saved since the start, by their id on the device. */
  private readonly savedIDs = new Map<string, string>();

  constructor() {
    this.doFulfil('searchesBeingSaved', saveNewSearch, (search, savedID) =>
      this.finishSaving(search, savedID),
    );
    this.doFulfil(
      'searchesBeingChanged',
      (search) => usersService.saveSearch(search),
      (search) => this.finishChange(search),
    );
    this.doFulfil(
      'searchesBeingDeleted',
      (search) => usersService.deleteSearch(search),
      (search) => this.finishDeletion(search),
    );
  }

  save(search: UserSearch): void {
    if (!isIn(userSearchesStore.value.searchesBeingSaved, search)) {
      this.wish('searchesBeingSaved', { ...search, updatedAt: new Date() });
      return;
    }
    // People may have deleted it since, and thought better of it.
    userSearchesStore.update(setProp('searchesBeingDeleted', withoutAll(search)));
  }

  change(copy: UserSearch): void {
    const search = this.asSaved(copy);
    if (isIn(userSearchesStore.value.searchesBeingDeleted, search)) return;
    if (isRecent(search)) this.finishChange(search);
    else this.wish('searchesBeingChanged', search);
  }

  delete(copy: UserSearch): void {
    const search = this.asSaved(copy);
    if (isRecent(search)) {
      this.finishDeletion(search);
      return;
    }
    // Of its changes, only the one that the backend is being asked for still matters: the deletion may fail.
    const asked = nextWish('searchesBeingChanged', userSearchesStore.value);
    userSearchesStore.update(
      setProp('searchesBeingChanged', (held) =>
        held.filter((change) => change === asked || change.searchID !== search.searchID),
      ),
    );
    this.wish('searchesBeingDeleted', search);
  }

  /** The saved search as people want it now, whichever copy of it is given. */
  find(copy: UserSearch): UserSearch | undefined {
    const { searchID } = this.asSaved(copy);
    return savedAsWanted(userSearchesStore.value).find((search) => search.searchID === searchID);
  }

  private wish(kind: Kind, search: UserSearch) {
    checkSession();
    userSearchesStore.update(setProp(kind, (held) => [...held, search]));
  }

  /** Whoever opened a search before it was saved goes on using that copy. */
  private asSaved(copy: UserSearch): UserSearch {
    const searchID = this.savedIDs.get(copy.searchID);
    return searchID ? { ...copy, searchID, isSaved: true } : copy;
  }

  /** Asks the backend for one wish of each kind at a time, in the order in which people had them. */
  private doFulfil<Answer>(
    kind: Kind,
    send: (search: UserSearch) => Observable<Answer>,
    finish: (search: UserSearch, answer: Answer) => void,
  ) {
    const { title, log } = FAILURES[kind];
    const ask = (search: UserSearch) =>
      send(search).pipe(
        toastsService.tellFailure({ title, message: 'Prøv igen senere.' }, search.searchID),
        tap((answer) => finish(search, answer)),
        catchError((error) => {
          console.error(log, error);
          this.giveUp(kind, search);
          return EMPTY;
        }),
      );
    const next$ = userSearchesStore.select((state) => nextWish(kind, state));
    whileSignedIn(() =>
      userSearchesPersist.initialized$.pipe(
        switchMap(() => next$),
        switchMap((search) => (search ? ask(search) : EMPTY)),
      ),
    ).subscribe();
  }

  private finishSaving(search: UserSearch, savedID: string) {
    const saved = { ...search, searchID: savedID, isSaved: true };
    const toSaved = (wishes: readonly UserSearch[]) =>
      updateSearches(wishes, search.searchID, (wanted) => ({ ...wanted, searchID: savedID, isSaved: true }));
    this.savedIDs.set(search.searchID, savedID);
    backendSearches.take(
      setProps((state) => ({
        searchesBeingSaved: deleteSearch(search, state.searchesBeingSaved),
        searchesBeingChanged: toSaved(state.searchesBeingChanged),
        searchesBeingDeleted: toSaved(state.searchesBeingDeleted),
        unsavedSearches: deleteSearch(search, state.unsavedSearches),
        savedSearches: [saved, ...deleteSearch(saved, state.savedSearches)],
        ...(state.activeSearchId === search.searchID && {
          activeSearchId: savedID,
          isActiveSearchSaved: true,
        }),
      })),
    );
    // People may have changed it since.
    if (userSearchesStore.value.activeSearchId === savedID) searchRecording.store();
  }

  private finishChange(search: UserSearch) {
    backendSearches.take(
      setProp('searchesBeingChanged', without(search)),
      setProp(listOf(search), (searches) =>
        updateSearches(searches, search.searchID, () => ({ ...search, updatedAt: new Date() })),
      ),
    );
    toastsService.showSuccess({ title: 'Søgning opdateret', message: '' });
  }

  private finishDeletion(search: UserSearch) {
    const isActive = userSearchesStore.value.activeSearchId === search.searchID;
    backendSearches.take(
      setProp('searchesBeingDeleted', withoutAll(search)),
      setProp(listOf(search), withoutAll(search)),
    );
    toastsService.showSuccess({ title: 'Søgning er ikke længere gemt', message: '' });
    if (!isActive) return;
    searchRecording.clearActiveSearch();
    // Its results are still on screen, and the user may want to save them again. A recent search that was deleted
    // must not come back by itself.
    if (search.isSaved) searchRecording.store();
  }

  private giveUp(kind: Kind, search: UserSearch) {
    // A newer change holds the refused one too, and tries again. Nothing else can become of a search that is not there.
    const withoutIt = kind === 'searchesBeingChanged' ? without(search) : withoutAll(search);
    userSearchesStore.update(
      setProp('searchesBeingSaved', withoutIt),
      setProp('searchesBeingChanged', withoutIt),
      setProp('searchesBeingDeleted', withoutIt),
    );
    // It may be gone all the same.
    if (kind !== 'searchesBeingDeleted') return;
    backendSearches
      .fetch()
      .pipe(takeUntil(signedOut$))
      .subscribe({ error: () => {} });
  }
}

function listOf({ isSaved }: UserSearch) {
  return isSaved ? 'savedSearches' : 'unsavedSearches';
}

function isRecent(search: UserSearch) {
  return !search.isSaved && !isIn(userSearchesStore.value.searchesBeingSaved, search);
}

function without(wish: UserSearch) {
  return (wishes: readonly UserSearch[]) => wishes.filter((other) => other !== wish);
}

function withoutAll(search: UserSearch) {
  return (wishes: readonly UserSearch[]) => deleteSearch(search, wishes);
}

export const savedSearches = new SavedSearches();
