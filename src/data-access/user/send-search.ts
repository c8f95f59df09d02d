import { catchError, type Observable } from 'rxjs';
import { makeSetSerializable } from '@/data-access/utils/make-set-serializable';
import { mapApiSearch } from '@/data-access/utils/map-api-search';
import { sentRequest } from '@/data-access/utils/sent-request';
import type { UserSearch } from '@/domain/search/user-search';
import { hasRentLimits, withoutRentLimits } from '@/domain/shared-utils/rent-limits';
import type { HttpResponse } from '@/platform/http/http-client';
import { HttpError } from '@/platform/http/http-error';

type Answer = HttpResponse<UserSearch>;

/** A backend that has no room for the rent may refuse it, but then takes the rest. */
export function sendSearch(
  search: UserSearch,
  send: (body: UserSearch) => Promise<Answer>,
): Observable<Answer> {
  return sentRequest(send(toBody(search))).pipe(
    catchError((error) => {
      const isRefused = error instanceof HttpError && error.response?.status === 400;
      if (!isRefused || !hasRentLimits(search.query)) throw error;
      return sentRequest(send(toBody({ ...search, query: withoutRentLimits(search.query) })));
    }),
  );
}

function toBody(userSearch: UserSearch): UserSearch {
  const search = mapApiSearch(userSearch);
  makeSetSerializable(search.query);
  return search;
}
