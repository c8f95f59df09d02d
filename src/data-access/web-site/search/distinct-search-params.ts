import { distinctUntilChanged, type MonoTypeOperatorFunction } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';

/** Lets a value pass only when its search parameters read differently from those before. */
export function distinctSearchParams<Value>(
  project: (value: Value) => unknown,
): MonoTypeOperatorFunction<Value> {
  return distinctUntilChanged(
    (before, now) => before === now,
    (value) => searchService.getSearchHash(project(value)),
  );
}
