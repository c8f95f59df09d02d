import { type Observable, of, tap } from 'rxjs';
import type { LocationSearchResult } from '@/api-client/records/location';
import { searchService } from '@/data-access/search/search-service';
import { toSearchedText } from '@/domain/shared-utils/to-searched-text';
import { setProp } from '@/state/entity-store';
import type { PerScope, SuggestionSearch } from './mobile-search-state';
import { mobileSearchStore } from './mobile-search-store';
import { orLog } from './or-log';

/** Looks for places that the text may mean. Gives whether it could be done, as the other searches do. */
export function searchSuggestions({ text: typed, scope }: SuggestionSearch): Observable<boolean> {
  const text = toSearchedText(typed);
  // Those that are left from an earlier visit belong to another text.
  if (scope !== mobileSearchStore.value.lastSuggested.scope) keep({ [scope]: {} });
  if (!text) {
    keep({ [scope]: {} });
    return of(true);
  }
  if (scope === 'on_market') {
    return searchService.searchCasesByLocations(text).pipe(
      tap((answer) => keep({ on_market: answer })),
      orLog('Failed to search cases by locations due to:'),
    );
  }
  if (scope === 'sold') {
    return searchService.searchAddressesByLocations(text).pipe(
      tap((answer) => keep({ sold: answer })),
      orLog('Failed to search addresses by locations due to:'),
    );
  }
  return searchService.searchRentalsByLocations(text).pipe(
    tap((answer) => keep({ rent: answer })),
    orLog('Failed to search rentals by locations due to:'),
  );
}

function keep(suggestions: PerScope<LocationSearchResult>) {
  mobileSearchStore.update(setProp('suggestions', (held) => ({ ...held, ...suggestions })));
}
