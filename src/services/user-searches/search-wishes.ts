import { UserStatus } from '@/data-access/user/user';
import { userStore } from '@/data-access/user/user-store';
import type { UserSearch } from '@/domain/search/user-search';
import { findUserSearchByQuery } from '@/domain/shared-utils/find-user-search-by-query';
import { randomId } from '@/platform/random-id/random-id';
import { deleteSearch, updateSearches } from './user-search-lists';

/** What people want of one of their saved searches. `silence` ends its alerts, without a word about it. */
export type SearchWish = {
  id: string;
  kind: 'save' | 'change' | 'silence' | 'delete';
  /** As it is to become. */
  search: UserSearch;
  username?: string;
  /** The start of the app that sees to it. Each tab of a browser is one. */
  start: string;
  sinceMs: number;
  /** An earlier start may have got it to the backend. */
  isTakenOver?: true;
};

type WishedSearches = {
  savedSearches: readonly UserSearch[];
  /** All that the backend has not taken yet, oldest first. Those of others wait here until they are back. */
  wishes: readonly SearchWish[];
};

const THIS_START = randomId();

export function createWish(kind: SearchWish['kind'], search: UserSearch): SearchWish {
  const { user } = userStore.value;
  const now = Date.now();
  return { id: randomId(), kind, search, username: user?.username, start: THIS_START, sinceMs: now };
}

/** Those whose turn it is. To one search, one thing happens at a time. */
export function dueWishes(wishes: readonly SearchWish[]): SearchWish[] {
  return wishes.filter(
    (wish, place) =>
      isOfThisStart(wish) &&
      isOfPresentUser(wish) &&
      wishes.findIndex((other) => isAbout(wish.search, other)) === place,
  );
}

/** For what an earlier session or start has left: the backend may have it already. */
export function takeUp({ kind, search }: SearchWish): SearchWish {
  return { ...createWish(kind, search), isTakenOver: true };
}

/** A deletion goes before the changes that have not been sent yet: they matter only if it fails. */
export function addWish(wishes: readonly SearchWish[], wish: SearchWish): SearchWish[] {
  if (wish.kind !== 'delete') return [...wishes, wish];
  const due = dueWishes(wishes);
  const canWait = (other: SearchWish) =>
    isAbout(wish.search, other) && other.kind !== 'save' && !due.includes(other);
  return [...wishes.filter((other) => !canWait(other)), wish, ...wishes.filter(canWait)];
}

/** Takes off what the backend has taken or refused. Nothing more can become of a search that is not there. */
export function settleWish(
  wishes: readonly SearchWish[],
  wish: SearchWish,
  isSearchThere: boolean,
): SearchWish[] {
  return wishes.filter((other) => other !== wish && (isSearchThere || !isAbout(wish.search, other)));
}

export function isWished(
  wishes: readonly SearchWish[],
  kind: SearchWish['kind'],
  search: Pick<UserSearch, 'searchID'>,
): boolean {
  return wishes.some((wish) => wish.kind === kind && isAbout(search, wish));
}

export function isAbout({ searchID }: Pick<UserSearch, 'searchID'>, wish: SearchWish): boolean {
  return wish.search.searchID === searchID && isOfPresentUser(wish);
}

/** The saved searches as people want them: the very list that the backend gave when nothing is open. */
export function savedAsWanted({ savedSearches, wishes }: WishedSearches): readonly UserSearch[] {
  return wishes.filter(isOfPresentUser).reduce(fulfilled, savedSearches);
}

/** The saved searches once the wish has come true. */
export function fulfilled(saved: readonly UserSearch[], wish: SearchWish): readonly UserSearch[] {
  const { kind, search } = wish;
  if (kind === 'delete') return deleteSearch(search, saved);
  if (kind !== 'save') {
    const { searchID, metadata, updatedAt } = search;
    return updateSearches(saved, searchID, (held) => ({ ...held, metadata, updatedAt }));
  }
  // The backend may have taken it already, if its answer reached nobody.
  const taken = wish.isTakenOver || !isOfThisStart(wish) ? findUserSearchByQuery(saved, search) : undefined;
  return [{ ...search, isSaved: true }, ...(taken ? deleteSearch(taken, saved) : saved)];
}

/**
 * Brings in what others have left on the device since it was known, and drops what they have taken off it. The very same
 * list when there is nothing of theirs.
 */
export function mergeWishes(
  held: readonly SearchWish[],
  known: readonly SearchWish[],
  stored: readonly SearchWish[],
): readonly SearchWish[] {
  const isIn = (wishes: readonly SearchWish[], { id }: SearchWish) => wishes.some((wish) => wish.id === id);
  const own = held.filter(isOfThisStart);
  const others = stored
    .filter((wish) => !isOfThisStart(wish))
    .filter((wish) => isIn(held, wish) || !isIn(known, wish));
  return others.length === 0 && own.length === held.length ? held : [...others, ...own];
}

/** What one user wished is neither shown to the next nor sent for them. */
export function isOfPresentUser({ username }: SearchWish): boolean {
  const { status, user } = userStore.value;
  return status === UserStatus.LoggedIn && user?.username === username;
}

export function isOfThisStart({ start }: SearchWish) {
  return start === THIS_START;
}
