import { catchError, forkJoin, map, type Observable, of, Subject, switchMap, tap } from 'rxjs';
import type { CaseTimelineEvent, CaseTotals, CaseTraffic } from '@/api-client/records/case';
import type { CaseStatistic, CasesStatsRequestBodyItem } from '@/api-client/records/statistics';
import { createCasesApi } from '@/api-client/setup/factories';
import { abortableRequest } from '@/data-access/utils/abortable-request';
import { isFresh } from '@/data-access/utils/is-fresh';
import { isGone } from '@/data-access/utils/is-gone';
import { keepEqual } from '@/data-access/utils/keep-equal';
import { makeSetSerializable } from '@/data-access/utils/make-set-serializable';
import { requireID } from '@/data-access/utils/require-id';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';
import { addEntities, deleteEntities, setActiveId, setProp, setProps } from '@/state/entity-store';
import { casesQuery } from './cases-query';
import { casesStore } from './cases-store';

/**
 * A home that was loaded a while ago is shown at once, and asked for anew; it may be gone by then. The other look-ups
 * always ask.
 */
export class CasesService {
  private readonly api = createCasesApi();

  private readonly load$ = new Subject<string>();
  /** When each held home was told of last. */
  private readonly toldAt = new WeakMap<CaseModel, number>();

  constructor() {
    this.doLoad();
  }

  /** Shows one home. One that is asked for later takes its place, also when the first is still on its way. */
  load(caseID: string): void {
    this.load$.next(caseID);
  }

  /** Never fails: the store tells of a failure, and the home that was active stays so. */
  fetch(caseID: string): Observable<CaseModel | undefined> {
    console.log('[CasesService.fetch()] caseID', caseID);
    const held = casesStore.getEntity(caseID);
    if (held) {
      const active$ = this.activate(caseID);
      if (isFresh(this.toldAt.get(held))) return active$;
    } else {
      casesStore.update(setProp('isLoading', true));
    }
    return this.fetchById(caseID).pipe(
      map((listing) => keepEqual(held && [held], [listing], ({ caseID: id }) => id)[0] ?? listing),
      tap((listing) => {
        this.toldAt.set(listing, Date.now());
        casesStore.update(addEntities(listing), setActiveId(listing.caseID), setProp('isLoading', false));
      }),
      catchError((error) => {
        console.error('Failed to fetch case by ID due to:', error);
        casesStore.update(setProps({ error: { text: error }, isLoading: false }));
        if (isGone(error)) casesStore.update(deleteEntities(caseID));
        return of(undefined);
      }),
    );
  }

  loadOrFetch({ caseID }: { caseID: string }): Observable<CaseModel | undefined> {
    return casesQuery.hasEntity(caseID) ? this.activate(caseID) : this.fetch(caseID);
  }

  /** Takes over homes that were fetched elsewhere, but for those that are held already. */
  hydrate(cases?: CaseModel | readonly CaseModel[] | null, isLoading = false): void {
    const added = [cases ?? []].flat().filter(({ caseID }) => !casesQuery.hasEntity(caseID));
    for (const listing of added) this.toldAt.set(listing, Date.now());
    if (added.length > 0) casesStore.update(addEntities(added), setProp('isLoading', isLoading));
  }

  fetchById(caseID: string): Observable<CaseModel> {
    return sentRequestBody(this.api.casesCaseID({ caseID })).pipe(
      requireID('caseID'),
      map((listing) => createCase(listing)),
    );
  }

  fetchOpenCasesCount(): Observable<number> {
    return sentRequestBody(this.api.casesOpenCount()).pipe(map(({ totalCount }) => totalCount));
  }

  /** One series for each item, in the same order. */
  fetchStats(items: readonly CasesStatsRequestBodyItem[]): Observable<CaseStatistic[][]> {
    items.forEach(makeSetSerializable);
    return sentRequestBody(this.api.postCasesStats({ casesStatsRequestBodyItem: items }));
  }

  /** In the order of the ids, with null for each that could not be had. */
  fetchCasesByCaseIDs(caseIDs: readonly string[]): Observable<(CaseModel | null)[]> {
    return forkJoin(caseIDs.map((caseID) => this.fetchById(caseID).pipe(catchError(() => of(null)))));
  }

  fetchTrafficStats(caseID: string, interactionType: string, granularity?: string): Observable<CaseTraffic> {
    return sentRequestBody(this.api.casesCaseIDTraffic({ caseID, interactionType, granularity }));
  }

  fetchCaseTimeline(caseID: string): Observable<CaseTimelineEvent[]> {
    return sentRequestBody(this.api.casesCaseIDTimeline({ caseID })).pipe(
      map((body) => body?.timeline ?? []),
    );
  }

  /** Cancelled when its subscriber leaves. */
  fetchCaseTotals(caseID: string): Observable<CaseTotals> {
    return abortableRequest(this.api, this.api.casesCaseIDStats, { caseID }).pipe(map(({ data }) => data));
  }

  private activate(caseID: string) {
    casesStore.update(setProp('isLoading', false), setActiveId(caseID));
    return casesQuery.active$;
  }

  private doLoad() {
    this.load$.pipe(switchMap((caseID) => this.fetch(caseID))).subscribe();
  }
}

export const casesService = new CasesService();
