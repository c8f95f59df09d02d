import { catchError, map, type Observable, of, switchMap, tap } from 'rxjs';
import { createRealtorsApi } from '@/api-client/setup/factories';
import type { RealtorsApi } from '@/api-client/tags';
import { isServer } from '@/data-access/utils/is-server';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { createRealtor, type RealtorModel } from '@/domain/domain-realtors/create-realtor';
import { addEntities, setActiveId, setEntities, setProp, setProps } from '@/state/entity-store';
import {
  calcTotalOpenCount,
  calcTotalPerAreaPrice,
  calcTotalPresaleAmount,
  calcTotalPriceChangePercentage,
  calcTotalSoldCount,
  calcTotalTimeOnMarket,
  getTotalStatItem,
} from './realtor-totals';
import { type RealtorsQuery, realtorsQuery } from './realtors-query';
import { type RealtorsStore, realtorsStore } from './realtors-store';

export class RealtorsService {
  readonly getTotalStatItem = getTotalStatItem;
  readonly calcTotalSoldCount = calcTotalSoldCount;
  readonly calcTotalPresaleAmount = calcTotalPresaleAmount;
  readonly calcTotalOpenCount = calcTotalOpenCount;
  readonly calcTotalTimeOnMarket = calcTotalTimeOnMarket;
  readonly calcTotalPriceChangePercentage = calcTotalPriceChangePercentage;
  readonly calcTotalPerAreaPrice = calcTotalPerAreaPrice;

  constructor(
    private readonly store: RealtorsStore,
    private readonly query: RealtorsQuery,
    private readonly api: RealtorsApi,
  ) {}

  loadOrFetch(realtorID: string): Observable<RealtorModel | null | undefined> {
    if (isServer || !this.query.hasEntity(realtorID)) return this.fetch(realtorID);
    this.store.update(setActiveId(realtorID), setProp('loading', false));
    return this.query.active$;
  }

  /** Never fails: the store tells of a failure. */
  fetch(realtorID: string): Observable<RealtorModel | null> {
    this.store.update(setProp('loading', true));
    return sentRequestBody(this.api.realtorsRealtorID({ realtorID })).pipe(
      catchError((error) => this.noteFailure(error, `Failed to fetch realtor with ID "${realtorID}"`)),
      switchMap((realtor) =>
        sentRequestBody(this.api.realtorsCaseCount({ realtorID })).pipe(
          catchError((error) =>
            this.noteFailure(error, `Failed to fetch realtor case count with ID "${realtorID}"`),
          ),
          map((openCasesCount) => (realtor ? createRealtor(realtor, openCasesCount) : null)),
        ),
      ),
      tap((realtor) => {
        if (realtor) this.store.update(addEntities(realtor), setActiveId(realtor.realtorID));
        this.store.update(setProp('loading', false));
      }),
    );
  }

  /** The offices of one chain take the place of all realtors that are held. */
  fetchByRealtorBranchName(realtorBranchName: string): Observable<RealtorModel[]> {
    this.store.update(setProp('loading', true));
    return sentRequestBody(this.api.getRealtorsByBranch({ realtorBranchName })).pipe(
      catchError((error) =>
        this.noteFailure(error, `Failed to fetch realtors with branch name "${realtorBranchName}"`),
      ),
      map((realtors) => (realtors ?? []).map((realtor) => createRealtor(realtor))),
      tap((realtors) => this.store.update(setEntities(realtors), setProp('loading', false))),
    );
  }

  fetchTotalCount(): Observable<number> {
    return sentRequestBody(this.api.realtorsCount()).pipe(map(({ totalCount }) => totalCount));
  }

  /** Realtor slugs end in the id without its dashes. */
  extractIDfromSlug(slug?: string | null): string | null {
    const parts = /([a-z\d]{8})([a-z\d]{4})([a-z\d]{4})([a-z\d]{4})([a-z\d]{12})$/i.exec(slug ?? '');
    return parts?.slice(1).join('-') ?? null;
  }

  private noteFailure(error: unknown, text: string): Observable<undefined> {
    console.warn(error);
    this.store.update(setProps({ error: text, loading: false }));
    return of(undefined);
  }
}

export const realtorsService = new RealtorsService(realtorsStore, realtorsQuery, createRealtorsApi());
