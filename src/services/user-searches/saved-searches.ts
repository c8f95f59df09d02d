import {
  catchError,
  distinct,
  EMPTY,
  identity,
  mergeMap,
  type Observable,
  Subject,
  switchMap,
  tap,
} from 'rxjs';
import { whileSignedIn } from '@/data-access/user/user-session';
import { usersService } from '@/data-access/user/users-service';
import { ifGone } from '@/data-access/utils/if-gone';
import type { UserSearch } from '@/domain/search/user-search';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { setProp, setProps } from '@/state/entity-store';
import { checkSession } from '../mobile-auth/check-session';
import { backendSearches } from './backend-searches';
import { changeSearch, deleteUnlessGone } from './change-saved-search';
import { saveNewSearch } from './save-new-search';
import { searchRecording } from './search-recording';
import {
  addWish,
  createWish,
  dueWishes,
  fulfilled,
  isAbout,
  isOfPresentUser,
  isOfThisStart,
  isWished,
  type SearchWish,
  savedAsWanted,
  settleWish,
  takeUp,
} from './search-wishes';
import { deleteSearch, updateSearches } from './user-search-lists';
import { userSearchesPersist, userSearchesStore } from './user-searches-store';

const FAILURES: Record<SearchWish['kind'], { title?: string; log: string }> = {
  save: {
    title: 'Søgning kunne ikke gemmes',
    log: 'Failed to save user search due to:',
  },
  change: {
    title: 'Søgning kunne ikke opdateres',
    log: '[doUpdate()] Failed to save user search due to:',
  },
  delete: {
    title: 'Søgning kunne ikke slettes',
    log: '[doDeletion()] Failed to delete user saved search due to:',
  },
  silence: { log: 'Failed to end the alerts of a saved search due to:' },
};

const GONE = { title: 'Søgningen er ikke længere gemt', message: '' };

/**
 * Saves, changes and deletes searches. What people want stands in the store until the backend has taken or refused it,
 * so the lists show it at once and go back by themselves. Recent searches never leave the device.
 */
class SavedSearches {
  /** The ids at the backend of those saved since the start, by their id on the device. */
  private readonly savedIDs = new Map<string, string>();
  /** A search with the name that the backend has not taken, once it goes by the old one again. */
  readonly refusedName$ = new Subject<UserSearch>();

  constructor() {
    this.doFulfil();
    usersService.accountDeleted$.subscribe(() =>
      userSearchesStore.update(setProp('wishes', (held) => held.filter((wish) => !isOfPresentUser(wish)))),
    );
  }

  save(search: UserSearch): void {
    // It may be the very one, which people save again.
    toastsService.takeBackError(GONE);
    const { wishes } = userSearchesStore.value;
    if (!isWished(wishes, 'save', search)) this.wish('save', { ...search, updatedAt: new Date() });
    // People may have deleted it since, and thought better of it.
    else
      userSearchesStore.update(
        setProp('wishes', (held) => held.filter((wish) => wish.kind !== 'delete' || !isAbout(search, wish))),
      );
  }

  change(copy: UserSearch): void {
    const search = { ...this.asSaved(copy), updatedAt: new Date() };
    if (isWished(userSearchesStore.value.wishes, 'delete', search)) return;
    if (!isRecent(search)) {
      this.wish('change', search);
      return;
    }
    userSearchesStore.update(
      setProp('unsavedSearches', (held) => updateSearches(held, search.searchID, () => search)),
    );
    tellSuccess('Søgning opdateret');
  }

  delete(copy: UserSearch): void {
    const search = this.asSaved(copy);
    if (!isRecent(search)) {
      this.wish('delete', search);
      return;
    }
    userSearchesStore.update(setProp('unsavedSearches', (held) => deleteSearch(search, held)));
    this.finishDeletion(search);
  }

  /** The saved search as people want it now, whichever copy of it is given. */
  find(copy: UserSearch): UserSearch | undefined {
    const { searchID } = this.asSaved(copy);
    return savedAsWanted(userSearchesStore.value).find((search) => search.searchID === searchID);
  }

  findRecent({ searchID }: UserSearch): UserSearch | undefined {
    return userSearchesStore.value.unsavedSearches.find((search) => search.searchID === searchID);
  }

  /** For whoever wants to change what another device has deleted. */
  tellGone(search: UserSearch): void {
    toastsService.showFailure(GONE, { id: '', name: this.nameNow(search) });
  }

  /** A search that could not be saved keeps the name and the alerts that people gave it. */
  keepForNextTry({ searchID, metadata }: UserSearch): void {
    userSearchesStore.update(
      setProp('unsavedSearches', (held) =>
        updateSearches(held, searchID, (search) => ({ ...search, metadata })),
      ),
    );
  }

  /** Without consent there must be no news about saved searches. Whoever withdraws it is told of that, not of this. */
  silence(): void {
    const unwanted = savedAsWanted(userSearchesStore.value)
      .filter(({ metadata: { subscribe } }) => subscribe?.email || subscribe?.pushNotification)
      .map(({ metadata, ...search }) => ({
        ...search,
        metadata: { ...metadata, subscribe: { email: false, pushNotification: false } },
      }));
    userSearchesStore.update(
      setProp('wishes', (held) => [...held, ...unwanted.map((search) => createWish('silence', search))]),
    );
  }

  private wish(kind: SearchWish['kind'], search: UserSearch) {
    checkSession();
    userSearchesStore.update(setProp('wishes', (held) => addWish(held, createWish(kind, search))));
  }

  /** Whoever opened a search before it was saved goes on using that copy. */
  private asSaved(copy: UserSearch): UserSearch {
    const searchID = this.savedIDs.get(copy.searchID);
    return searchID ? { ...copy, searchID, isSaved: true } : copy;
  }

  /** Asks the backend for each wish as soon as its turn has come. */
  private doFulfil() {
    const due$ = userSearchesStore.select(({ wishes }) => wishes).pipe(mergeMap(dueWishes), distinct());
    whileSignedIn(() =>
      userSearchesPersist.initialized$.pipe(
        tap(takeUpOwn),
        switchMap(() => due$),
        mergeMap((wish) => this.fulfil(wish)),
      ),
    ).subscribe();
  }

  private fulfil(wish: SearchWish): Observable<unknown> {
    const { kind, search } = wish;
    switch (kind) {
      case 'save':
        return this.ask(wish, saveNewSearch(wish), (saved) => this.finishSaving(search, saved));
      case 'change':
        return this.ask(wish, changeSearch(search).pipe(ifGone(() => this.forget(search))), () => {
          this.finish(wish);
          tellSuccess('Søgning opdateret');
        });
      case 'silence':
        return this.ask(wish, changeSearch(search), () => this.finish(wish));
      case 'delete':
        return this.ask(wish, deleteUnlessGone(search), () => {
          this.finish(wish);
          this.finishDeletion(search);
        });
    }
  }

  private ask<Answer>(wish: SearchWish, answer$: Observable<Answer>, finish: (answer: Answer) => void) {
    const { title, log } = FAILURES[wish.kind];
    const trouble = title && { title, message: 'Prøv igen senere.' };
    return answer$.pipe(
      trouble
        ? toastsService.tellFailure(trouble, wish.search.searchID, () => this.nameNow(wish.search))
        : identity,
      tap(finish),
      catchError((error) => {
        console.error(log, error);
        this.giveUp(wish);
        return EMPTY;
      }),
    );
  }

  /** People may have given it another name since it was asked for. */
  private nameNow(search: UserSearch) {
    return (this.find(search) ?? search).metadata.name;
  }

  /** Another device has deleted it, so no later try would help. */
  private forget(search: UserSearch): Observable<never> {
    this.tellGone(search);
    this.finish(createWish('delete', search));
    return EMPTY;
  }

  private finish(wish: SearchWish) {
    backendSearches.take(
      setProp('wishes', (held) => settleWish(held, wish, wish.kind !== 'delete')),
      setProp('savedSearches', (held) => fulfilled(held, wish)),
    );
  }

  private finishSaving({ searchID }: UserSearch, saved: UserSearch) {
    this.savedIDs.set(searchID, saved.searchID);
    backendSearches.take(
      setProps((state) => ({
        // What people have wished of it since can be asked for from now on.
        wishes: state.wishes
          .filter((wish) => wish.kind !== 'save' || !isAbout({ searchID }, wish))
          .map((wish) =>
            isAbout({ searchID }, wish)
              ? createWish(wish.kind, { ...wish.search, searchID: saved.searchID, isSaved: true })
              : wish,
          ),
        unsavedSearches: deleteSearch({ searchID }, state.unsavedSearches),
        savedSearches: [saved, ...deleteSearch(saved, state.savedSearches)],
        ...(state.activeSearchId === searchID && {
          activeSearchId: saved.searchID,
          isActiveSearchSaved: true,
        }),
      })),
    );
    // People may have changed it since.
    if (userSearchesStore.value.activeSearchId === saved.searchID) searchRecording.store();
  }

  private finishDeletion({ searchID, isSaved }: UserSearch) {
    tellSuccess('Søgning er ikke længere gemt');
    if (userSearchesStore.value.activeSearchId !== searchID) return;
    searchRecording.clearActiveSearch();
    // Its results are still on screen, and the user may want to save them again. A recent search that was deleted
    // must not come back by itself.
    if (isSaved) searchRecording.store();
  }

  private giveUp(wish: SearchWish) {
    const { kind, search } = wish;
    if (kind === 'save') this.keepForNextTry(this.find(search) ?? search);
    userSearchesStore.update(setProp('wishes', (held) => settleWish(held, wish, kind !== 'save')));
    const isOpen = userSearchesStore.value.wishes.some((other) => isAbout(search, other));
    if (kind === 'change' && !isOpen && this.nameNow(search) !== search.metadata.name)
      this.refusedName$.next(search);
  }
}

/** The session may have ended before the backend took what its user wished. */
function takeUpOwn() {
  const isOwn = (wish: SearchWish) => isOfThisStart(wish) && isOfPresentUser(wish);
  userSearchesStore.update(
    setProp('wishes', (held) => held.map((wish) => (isOwn(wish) ? takeUp(wish) : wish))),
  );
}

function isRecent(search: UserSearch) {
  return !search.isSaved && !isWished(userSearchesStore.value.wishes, 'save', search);
}

function tellSuccess(title: string) {
  toastsService.showSuccess({ title, message: '' });
}

export const savedSearches = new SavedSearches();
