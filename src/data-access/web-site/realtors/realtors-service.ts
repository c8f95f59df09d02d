import { catchError, map, type Observable, of, switchMap, tap } from 'rxjs';
import { createRealtorsApi } from '@/api-client/setup/factories';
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
import { realtorsQuery } from './realtors-query';
import { realtorsStore } from './realtors-store';

export class RealtorsService {
  private readonly api = createRealtorsApi();

  readonly getTotalStatItem = getTotalStatItem;
  readonly calcTotalSoldCount = calcTotalSoldCount;
  readonly calcTotalPresaleAmount = calcTotalPresaleAmount;
  readonly calcTotalOpenCount = calcTotalOpenCount;
  readonly calcTotalTimeOnMarket = calcTotalTimeOnMarket;
  readonly calcTotalPriceChangePercentage = calcTotalPriceChangePercentage;
  readonly calcTotalPerAreaPrice = calcTotalPerAreaPrice;

  loadOrFetch(realtorID: string): Observable<RealtorModel | null | undefined> {
    if (isServer || !realtorsQuery.hasEntity(realtorID)) return this.fetch(realtorID);
    realtorsStore.update(setActiveId(realtorID), setProp('loading', false));
    return realtorsQuery.active$;
  }

  /** Never fails: the store tells of a failure. */
  fetch(realtorID: string): Observable<RealtorModel | null> {
    realtorsStore.update(setProp('loading', true));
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
        if (realtor) realtorsStore.update(addEntities(realtor), setActiveId(realtor.realtorID));
        realtorsStore.update(setProp('loading', false));
      }),
    );
  }

  /** The offices of one chain take the place of all realtors that are held. */
  fetchByRealtorBranchName(realtorBranchName: string): Observable<RealtorModel[]> {
    realtorsStore.update(setProp('loading', true));
    return sentRequestBody(this.api.getRealtorsByBranch({ realtorBranchName })).pipe(
      catchError((error) =>
        this.noteFailure(error, `Failed to fetch realtors with branch name "${realtorBranchName}"`),
      ),
      map((realtors) => (realtors ?? []).map((realtor) => createRealtor(realtor))),
      tap((realtors) => realtorsStore.update(setEntities(realtors), setProp('loading', false))),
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
    realtorsStore.update(setProps({ error: text, loading: false }));
    return of(undefined);
  }
}

export const realtorsService = new RealtorsService();
