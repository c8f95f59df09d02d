import { from, mergeAll, type Observable } from 'rxjs';
import type { UserConsent } from '@/api-client/records/user';
import { logFailure } from '@/data-access/utils/log-failure';
import { storage } from '@/platform/storage/storage';
import { readStoredList } from '@/state/read-stored-list';
import { UserStatus } from './user';
import { whileSignedIn } from './user-session';
import { userStore } from './user-store';
import { usersService } from './users-service';

/** Whether a home is to be saved. */
export type HomeWish = { kind: 'address' | 'preview'; id: string; isWanted: boolean };
/** Whether a consent is to be given. */
export type ConsentWish = { kind: 'consent'; id: keyof UserConsent; isWanted: boolean };
export type OpenWish = HomeWish | ConsentWish;

const KINDS = { address: true, preview: true, consent: true } satisfies Record<OpenWish['kind'], true>;

/** One change after the other, or a later one would bring back what the one before it has taken off. */
let changing: Promise<unknown> = Promise.resolve();

/**
 * Keeps on the device what people ask of the backend, until it has answered: the app may end before that, or the session.
 * Of several wishes about one thing the latest counts.
 */
export function keepWishes(wishes: readonly OpenWish[]): void {
  change((held) => [...held.filter((other) => !wishes.some((wish) => isAboutSame(wish, other))), ...wishes]);
}

/** For what the backend has taken or refused. What has only ended with the session stays until its user is back. */
export function settleWishes(wishes: readonly OpenWish[]): void {
  const isSettled = (other: OpenWish) =>
    wishes.some((wish) => isAboutSame(wish, other) && wish.isWanted === other.isWanted);
  change((held) => held.filter((wish) => !isSettled(wish)));
}

/**
 * Gives what the backend has not answered those who sign in, or still are signed in at the start of the app. They find it
 * done, without a word.
 */
export const leftWishes$: Observable<OpenWish> = whileSignedIn(() => {
  const key = ownKey();
  return from(changing.then(() => readStoredList<OpenWish>(key, isWish))).pipe(
    logFailure('warn', 'What was left undone could not be read due to:'),
  );
}).pipe(mergeAll());

function change(toNext: (held: readonly OpenWish[]) => readonly OpenWish[]) {
  if (userStore.value.status !== UserStatus.LoggedIn) return;
  const key = ownKey();
  const write = async () => {
    // Another tab of the browser may have written since.
    const next = toNext(await readStoredList<OpenWish>(key, isWish));
    await (next.length > 0 ? storage.setItem(key, JSON.stringify(next)) : storage.removeItem(key));
  };
  changing = changing
    .then(write)
    .catch((error) => console.warn('What is under way could not be stored due to:', error));
}

/** Nobody else who uses the device sees or sends it. */
function ownKey() {
  return `openWishes@${userStore.value.user?.username}`;
}

function isWish(stored: Partial<OpenWish> | null): stored is OpenWish {
  const { kind = '', id, isWanted } = stored ?? {};
  return Object.hasOwn(KINDS, kind) && typeof id === 'string' && typeof isWanted === 'boolean';
}

function isAboutSame(one: OpenWish, other: OpenWish) {
  return one.kind === other.kind && one.id === other.id;
}

usersService.accountDeleted$.subscribe(() => change(() => []));
