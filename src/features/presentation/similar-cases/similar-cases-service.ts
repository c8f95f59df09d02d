import { catchError, filter, map, mergeMap, type Observable, of, Subject, tap } from 'rxjs';
import type { Case } from '@/api-client/records/case';
import { searchService } from '@/data-access/search/search-service';
import { isFresh } from '@/data-access/utils/is-fresh';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';
import { addEntities } from '@/state/entity-store';
import { createSimilarCasesFilter } from './create-similar-cases-filter';
import { rankSimilarCases } from './rank-similar-cases';
import { similarCasesStore } from './similar-cases-store';

const MOST_SIMILAR = 3;
const NONE: readonly CaseModel[] = [];

export class SimilarCasesService {
  private readonly fetch$ = new Subject<CaseModel>();
  /** When those of each home were asked for last, unless that came to nothing. */
  private readonly askedAt = new Map<string, number>();

  constructor() {
    this.doFetchSimilarCases();
  }

  /** Those that were found a while ago stay until they are found anew. */
  fetchSimilarCases(home: CaseModel): void {
    this.fetch$.next(home);
  }

  private doFetchSimilarCases() {
    this.fetch$
      .pipe(
        filter(({ caseID }) => !isFresh(this.askedAt.get(caseID))),
        tap(({ caseID }) => {
          this.askedAt.set(caseID, Date.now());
          if (!heldFor(caseID).length) similarCasesStore.update(addEntities({ caseID }));
        }),
        mergeMap((home) => this.search(home).pipe(map((similar) => ({ caseID: home.caseID, similar })))),
      )
      .subscribe((found) => {
        if (found.similar === NONE) this.askedAt.delete(found.caseID);
        similarCasesStore.update(addEntities(found));
      });
  }

  private search(home: CaseModel): Observable<readonly CaseModel[]> {
    const place = { ...home, coordinates: home.coordinates ?? home.address?.coordinates };
    const filters = createSimilarCasesFilter(place);
    if (!filters) return of(NONE);
    return searchService.searchListCases(filters).pipe(
      map(({ cases }) => mostSimilar(cases, place)),
      catchError((error) => {
        console.error('[doFetchSimilarCases] error:', error);
        this.askedAt.delete(home.caseID);
        return of(heldFor(home.caseID));
      }),
    );
  }
}

function heldFor(caseID: string) {
  return similarCasesStore.getEntity(caseID)?.similar ?? NONE;
}

/** The answer mostly holds the home itself, which is not counted. */
function mostSimilar(cases: readonly Case[], home: CaseModel) {
  const count = Math.min(MOST_SIMILAR, cases.length - 1);
  return count > 0
    ? rankSimilarCases(cases, home)
        .slice(0, count)
        .map((similar) => createCase(similar))
    : NONE;
}

export const similarCasesService = new SimilarCasesService();
