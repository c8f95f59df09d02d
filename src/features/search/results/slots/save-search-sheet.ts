import type { Observable } from 'rxjs';
import type { UserSearch } from '@/domain/search/user-search';

export type SaveSearchSheet = {
  /** The header's button grows while a list is scrolled. */
  isLargeHeaderButton$: Observable<boolean>;
  updateLargeHeaderButtonFromScroll: (offset: number) => void;
  save: (search: UserSearch) => void;
  update: (search: UserSearch) => void;
  openModal: () => void;
};

/** The sheet that searches are saved in. Without it, nothing offers to save a search. */
export const saveSearchSheet: SaveSearchSheet | undefined = undefined;
