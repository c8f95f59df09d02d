import { saveSearchStore } from './save-search-store';

export class SaveSearchQuery {
  readonly search$ = saveSearchStore.select(({ search }) => search);
  readonly isNew$ = saveSearchStore.select(({ isNew }) => isNew);
  readonly isSaved$ = saveSearchStore.select(({ isSaved }) => isSaved);
  readonly typedName$ = saveSearchStore.select(({ typedName }) => typedName);
  readonly ui = {
    isModalOpen$: saveSearchStore.select(({ ui }) => ui.isModalOpen),
    isLargeHeaderButton$: saveSearchStore.select(({ ui }) => ui.isLargeHeaderButton),
    confirmDeleteModal$: saveSearchStore.select(({ ui }) => ui.confirmDeleteModal),
  };
}

export const saveSearchQuery = new SaveSearchQuery();
