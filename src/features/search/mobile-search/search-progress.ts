import { setProps } from '@/state/entity-store';
import { mobileSearchStore } from './mobile-search-store';

type Kind = 'list' | 'map';

/** The list and the map search apart from each other. The state tells of the one that is in view. */
export class SearchProgress {
  private readonly loading = new Set<Kind>();
  private readonly failed = new Set<Kind>();

  start(kind: Kind): void {
    this.loading.add(kind);
    this.failed.delete(kind);
    this.show();
  }

  end(kind: Kind, isDone: boolean): void {
    this.loading.delete(kind);
    if (!isDone) this.failed.add(kind);
    this.show();
  }

  show(): void {
    const kind = mobileSearchStore.value.filters.view === 'map' ? 'map' : 'list';
    mobileSearchStore.update(
      setProps(({ loading }) => ({
        loading: { ...loading, results: this.loading.has(kind) },
        hasSearchFailed: this.failed.has(kind),
      })),
    );
  }
}
