import { delay, filter } from 'rxjs';
import { userStore } from '@/data-access/user/user-store';
import type { UserSearch } from '@/domain/search/user-search';
import { mobileFormatSearchName } from '@/foundation/mobile-utils/mobile-format-search-name';
import { authService } from '@/services/mobile-auth/auth-service';
import { setProp, setProps } from '@/state/entity-store';
import { savedSearches } from '../user-searches/saved-searches';
import { userSearchesQuery } from '../user-searches/user-searches-query';
import { userSearchesService } from '../user-searches/user-searches-service';
import { saveSearchQuery } from './save-search-query';
import { type SaveSearchState, saveSearchInitialState, saveSearchStore } from './save-search-store';

const SMALL_AGAIN_AFTER_MS = 5000;

type Subscription = NonNullable<UserSearch['metadata']['subscribe']>;

/** Drives the sheet in which a search is saved, named and given its alerts. */
export class SaveSearchService {
  constructor() {
    this.doSave();
    this.doFollowSearch();
    this.doCollapseHeaderButton();
  }

  /** The search is saved at once. The sheet only shows what can be changed about it. */
  save(search: UserSearch): void {
    saveSearchStore.update(setProps({ search, isNew: true }));
  }

  update(search: UserSearch): void {
    saveSearchStore.update(setProps({ search, isSaved: true }));
  }

  /** Without a name, a search is called after what it looks for. */
  updateSearchName(name: string): void {
    this.edit((search) => ({
      ...search,
      metadata: { ...search.metadata, name: name.trim() ? name : mobileFormatSearchName(search) },
    }));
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
    this.setUi({ isModalOpen: true });
  }

  closeModal(): void {
    saveSearchStore.update(setProps(saveSearchInitialState));
  }

  openConfirmDeleteModal(): void {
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
      const wantsNews = userStore.value.consent?.searches ?? false;
      const subscribe = { email: wantsNews, pushNotification: wantsNews };
      if (search) userSearchesService.create({ ...search, metadata: { ...search.metadata, subscribe } });
    });
  }

  /** The sheet tells what the lists tell. It takes back what was refused, and closes when nothing is saved after all. */
  private doFollowSearch() {
    userSearchesQuery.savedSearches$.subscribe(() => {
      const { search } = saveSearchStore.value;
      if (!search) return;
      const saved = savedSearches.find(search);
      if (saved) saveSearchStore.update(setProp('search', saved));
      else this.closeModal();
    });
  }

  private doCollapseHeaderButton() {
    saveSearchQuery.ui.isLargeHeaderButton$
      .pipe(filter(Boolean), delay(SMALL_AGAIN_AFTER_MS))
      .subscribe(() => this.setUi({ isLargeHeaderButton: false }));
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
    const { search } = saveSearchStore.value;
    if (!search) return;
    const edited = change(search);
    saveSearchStore.update(setProp('search', edited));
    userSearchesService.update(edited);
  }

  private setUi(change: Partial<SaveSearchState['ui']>) {
    // Lists call this for every frame of a scroll.
    const { ui } = saveSearchStore.value;
    const isNew = Object.entries(change).some(([name, value]) => ui[name as keyof typeof ui] !== value);
    if (isNew) saveSearchStore.update(setProp('ui', { ...ui, ...change }));
  }
}

export const saveSearchService = new SaveSearchService();
