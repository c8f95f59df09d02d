import { combineLatest, EMPTY, filter, map, Subject, skip, switchMap, take, timer } from 'rxjs';
import { UserStatus } from '@/data-access/user/user';
import { userQuery } from '@/data-access/user/user-query';
import { userStore } from '@/data-access/user/user-store';
import type { UserSearch } from '@/domain/search/user-search';
import { isNotNullOrUndefined } from '@/domain/shared-utils/is-not-null-or-undefined';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { appStore } from '@/foundation/mobile-app-state/app-store';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import { authService } from '@/services/mobile-auth/auth-service';
import { checkSession } from '@/services/mobile-auth/check-session';
import { setProp, setProps } from '@/state/entity-store';
import { backendSearches } from '../user-searches/backend-searches';
import { savedSearches } from '../user-searches/saved-searches';
import { userSearchesQuery } from '../user-searches/user-searches-query';
import { userSearchesService } from '../user-searches/user-searches-service';
import { findNearestTowns } from './nearest-town';
import { saveSearchQuery } from './save-search-query';
import { type SaveSearchState, saveSearchInitialState, saveSearchStore } from './save-search-store';

const SMALL_AGAIN_AFTER_MS = 5000;

type InterruptedNaming = { search: UserSearch; typedName: string; screen?: string; username?: string };
type Subscription = NonNullable<UserSearch['metadata']['subscribe']>;

/** Drives the sheet in which a search is saved, named and given its alerts. */
export class SaveSearchService {
  /** Where the sheet was opened, and by whom: both may be known no longer when it is interrupted. */
  private opened: Pick<InterruptedNaming, 'screen' | 'username'> = {};
  private readonly interrupted$ = new Subject<InterruptedNaming | undefined>();
  /** By the id of the search. The sheet has long closed when the backend refuses a name, and begins with it the next time. */
  private readonly refusedNames = new Map<string, string>();

  constructor() {
    this.doSave();
    this.doFollowSearch();
    this.doCollapseHeaderButton();
    this.doResumeNaming();
    this.doKeepRefusedNames();
    findNearestTowns();
  }

  /** The search is saved at once. The sheet only shows what can be changed about it. */
  save(search: UserSearch): void {
    saveSearchStore.update(setProps({ search, isNew: true }));
  }

  /** After a failure, with what people have made of it since. */
  saveAgain(name: string): void {
    this.updateSearchName(name);
    const { search } = saveSearchStore.value;
    if (search) this.save(search);
  }

  /** Another device may have changed it since, and what is changed now must not take that back. */
  update(search: UserSearch): void {
    checkSession();
    saveSearchStore.update(
      setProps({ search, isSaved: true, typedName: this.refusedNames.get(search.searchID) }),
    );
    this.refusedNames.delete(search.searchID);
    backendSearches.fetchAnew();
  }

  /** Without a name, a search is called after what it looks for. */
  updateSearchName(name: string): void {
    this.edit((search) => ({
      ...search,
      metadata: { ...search.metadata, name: name.trim() ? name : mobileFormatSearchName(search) },
    }));
  }

  typeName(typedName: string): void {
    saveSearchStore.update(setProp('typedName', typedName));
  }

  updatePushNotification(pushNotification: boolean): void {
    this.editSubscription({ pushNotification });
  }

  updateEmailNotification(email: boolean): void {
    this.editSubscription({ email });
  }

  updateUserConsent(searches: boolean): void {
    authService.updateUserConsent({ searches }, { isSuccessTold: false });
  }

  openModal(): void {
    this.opened = { screen: appStore.value.currentScreen, username: userStore.value.user?.username };
    // Whoever opens it for another search has gone on from there.
    this.interrupted$.next(undefined);
    this.setUi({ isModalOpen: true });
  }

  closeModal(): void {
    saveSearchStore.update(setProps(saveSearchInitialState));
  }

  /** For what people did not close themselves: the sheet comes back with them, and with the name that they had typed. */
  interrupt(): void {
    const { search, typedName, isNew, isSaved } = saveSearchStore.value;
    if (search && typedName !== undefined) {
      if (isNew || isSaved) this.interrupted$.next({ ...this.opened, search, typedName });
      else this.updateSearchName(typedName);
    }
    this.closeModal();
  }

  openConfirmDeleteModal(): void {
    saveSearchStore.update(setProp('typedName', undefined));
    this.setUi({ isModalOpen: false, confirmDeleteModal: true });
  }

  closeConfirmDeleteModal(): void {
    this.closeModal();
  }

  /** For every step of a scrolled list: the button above it grows, and later shrinks by itself. */
  updateLargeHeaderButtonFromScroll(offset: number): void {
    if (offset > 0) this.setUi({ isLargeHeaderButton: true });
  }

  private doSave() {
    saveSearchQuery.isNew$.pipe(filter(Boolean)).subscribe(() => {
      const { search } = saveSearchStore.value;
      if (!search) return;
      const wantsNews = userStore.value.consent?.searches ?? false;
      // They were chosen already if it could not be saved before.
      const { email = true, pushNotification = true } = search.metadata.subscribe ?? {};
      const subscribe = { email: wantsNews && email, pushNotification: wantsNews && pushNotification };
      userSearchesService.create({ ...search, metadata: { ...search.metadata, subscribe } });
    });
  }

  /** The sheet tells what the lists tell, and takes back what was refused. */
  private doFollowSearch() {
    userSearchesQuery.savedSearches$.subscribe(() => {
      const { search, ui } = saveSearchStore.value;
      if (!search) return;
      const saved = savedSearches.find(search);
      const isSignedIn = userStore.value.status === UserStatus.LoggedIn;
      const unsaved = isSignedIn && !ui.confirmDeleteModal && savedSearches.findRecent(search);
      if (saved) saveSearchStore.update(setProp('search', saved));
      // It could not be saved. People may be typing its name, and want to try again.
      else if (unsaved) saveSearchStore.update(setProps({ search: unsaved, isNew: false, isSaved: false }));
      else {
        // The question whether to delete it has closed the sheet.
        if (isSignedIn && ui.isModalOpen) savedSearches.tellGone(search);
        this.interrupt();
      }
    });
  }

  private doCollapseHeaderButton() {
    saveSearchQuery.ui.isLargeHeaderButton$
      .pipe(switchMap((isLarge) => (isLarge ? timer(SMALL_AGAIN_AFTER_MS) : EMPTY)))
      .subscribe(() => this.setUi({ isLargeHeaderButton: false }));
  }

  /** A login leads back to the screen that it has interrupted, and so does the home of a message that was tapped. */
  private doResumeNaming() {
    this.interrupted$
      .pipe(switchMap((naming) => (naming ? this.whenBack(naming) : EMPTY)))
      .subscribe(({ saved, typedName }) => {
        this.update(saved);
        this.typeName(typedName);
        this.openModal();
      });
  }

  private doKeepRefusedNames() {
    savedSearches.refusedName$.subscribe(({ searchID, metadata: { name } }) => {
      const { search, typedName, ui } = saveSearchStore.value;
      if (ui.isModalOpen && search?.searchID === searchID) this.typeName(typedName ?? name);
      else this.refusedNames.set(searchID, name);
    });
  }

  private whenBack({ search, typedName, screen, username }: InterruptedNaming) {
    return combineLatest([
      appQuery.currentScreen$.pipe(skip(1)),
      userQuery.user$,
      userSearchesQuery.savedSearches$,
    ]).pipe(
      filter(([nowScreen, user]) => nowScreen === screen && user?.username === username),
      map(() => savedSearches.find(search)),
      isNotNullOrUndefined(),
      take(1),
      map((saved) => ({ saved, typedName })),
    );
  }

  private editSubscription(change: Partial<Subscription>) {
    const wantsNews = userStore.value.consent?.searches ?? false;
    const unset = { email: wantsNews, pushNotification: wantsNews };
    this.edit(({ metadata, ...search }) => ({
      ...search,
      metadata: { ...metadata, subscribe: { ...unset, ...metadata.subscribe, ...change } },
    }));
  }

  private edit(change: (search: UserSearch) => UserSearch) {
    const { search, isNew, isSaved } = saveSearchStore.value;
    if (!search) return;
    const edited = change(search);
    saveSearchStore.update(setProp('search', edited));
    if (isNew || isSaved) userSearchesService.update(edited);
    else savedSearches.keepForNextTry(edited);
  }

  private setUi(change: Partial<SaveSearchState['ui']>) {
    // Lists call this for every frame of a scroll.
    const { ui } = saveSearchStore.value;
    const isNew = Object.entries(change).some(([name, value]) => ui[name as keyof typeof ui] !== value);
    if (isNew) saveSearchStore.update(setProp('ui', { ...ui, ...change }));
  }
}

export const saveSearchService = new SaveSearchService();
