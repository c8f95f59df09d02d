import {
  catchError,
  concatMap,
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  firstValueFrom,
  from,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  type Subscription,
  switchMap,
  take,
  tap,
  throwError,
} from 'rxjs';
import {
  type AddressType,
  type DisplayOn,
  type PromotionInteractionSource,
  type PromotionInteractionType,
  PromotionPlatform,
} from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { createPromotionsApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest, sentRequestBody } from '@/data-access/utils/sent-request';
import { type InteractionHeaderData, visitorHeaders } from '@/data-access/utils/visitor-headers';
import { setProp, setProps } from '@/state/entity-store';
import {
  type CountedInteraction,
  countInteraction,
  isWithinCaps,
  type PromotionImpressions,
  prepareImpressions,
  reachedSerialIDs,
  readImpressions,
} from './promotion-impressions';
import { promotionsQuery } from './promotions-query';
import { promotionsSessionQuery } from './promotions-session-query';
import { promotionsSessionService } from './promotions-session-service';
import { type PromotionsParams, promotionsStore } from './promotions-store';

/** Both streams start when subscribed and give exactly one value. */
export type PromotionsStorageService = {
  getItem: (key: string) => Observable<string | null>;
  setItem: (key: string, text: string) => Observable<unknown>;
};

export type PromotionInteractionRequest = {
  promotionID: string;
  caseID?: string;
  type: PromotionInteractionType;
  source: PromotionInteractionSource;
  sessionID?: string;
  fingerprint?: string;
  headerData?: InteractionHeaderData;
};

/** Promotions and the params that they were fetched with. */
type FetchedPromotions = { promotions: readonly PromotionRecord[]; params: PromotionsParams };

export const PROMOTIONS_IMPRESSIONS_STORAGE_KEY = 'promotions_impressions';

/** `limit` stands aside: a page that shows fewer of the same promotions needs no new ones. */
const COMPARED_PARAMS = [
  'count',
  'price',
  'municipalityCode',
  'addressType',
  'displayOn',
  'energyLabel',
  'filters',
  'fetchMore',
  'platform',
] as const satisfies (keyof PromotionsParams)[];

/**
 * Sponsored content for the page that set its params last, without what the user has seen or clicked
 * often enough.
 */
export class PromotionsService {
  private readonly promotionsApi = createPromotionsApi();

  storageService?: PromotionsStorageService;
  promotionsPlatform: PromotionPlatform = PromotionPlatform.Website;
  private connection?: Subscription;
  private lastWork: Promise<unknown> = Promise.resolve();

  /** Follows the params until a failure of the storage; that ends it, and shows nothing. */
  connect(): void {
    this.connection = promotionsQuery.params$
      .pipe(
        filter((params) => params !== null),
        distinctUntilChanged(this.promotionsParamsComparator),
        switchMap((asked) =>
          this.fetchPromotionsByParams(asked).pipe(map((fetched) => ({ asked, fetched }))),
        ),
        concatMap(({ asked, fetched }) =>
          this.processImpressions(fetched.promotions, fetched.params).pipe(
            // Another page may have set its own params meanwhile.
            filter(() => this.isStillAsked(asked)),
          ),
        ),
        logFailure('error', 'Failed to fetch promotions due to:', { promotions: [], params: {} }),
      )
      .subscribe((kept) => this.showOrFetchMore(kept));
  }

  disconnect(): void {
    this.connection?.unsubscribe();
    this.connection = undefined;
  }

  updateParams(partial: PromotionsParams): void {
    const limit = partial.limit ?? 1;
    promotionsStore.update(
      setProp('params', (held) => ({ ...held, ...partial, fetchMore: true, count: limit, limit })),
    );
  }

  resetParams(): void {
    promotionsStore.update(setProp('params', null));
  }

  resetPromotions(): void {
    promotionsStore.update(setProp('promotions', []));
  }

  fetchById(promotionID: string): Observable<PromotionRecord> {
    return sentRequestBody(this.promotionsApi.getPromotion({ promotionID }));
  }

  /** Waits for the promotions session. */
  fetchPromotions(
    limit: number,
    price?: number,
    municipalityCode?: number,
    addressType?: AddressType,
    displayOn?: DisplayOn,
    energyLabel?: string,
    exclude: readonly string[] = [],
  ): Observable<PromotionRecord[]> {
    return promotionsSessionService.renewSessionID().pipe(
      switchMap((sessionID) =>
        sentRequestBody(
          this.promotionsApi.getPromotions({
            limit,
            price: price ?? undefined,
            municipalityCode: municipalityCode ?? undefined,
            addressType: addressType ?? undefined,
            displayOn: displayOn ?? undefined,
            energyLabel: energyLabel || undefined,
            sessionID,
            platform: this.promotionsPlatform,
            exclude: exclude.length > 0 ? [...exclude] : undefined,
          }),
        ),
      ),
      map((body) => this.toPromotions(body?.promotions ?? [], { displayOn })),
    );
  }

  /** After a failed request the last answer stands in. */
  fetchPromotionsByParams(params: PromotionsParams): Observable<FetchedPromotions> {
    const { limit, count, price, municipalityCode, addressType, energyLabel, displayOn } = params;
    return this.loadExcluded().pipe(
      switchMap((excluded) =>
        this.fetchPromotions(
          count ?? limit ?? 1,
          price,
          municipalityCode,
          addressType,
          displayOn,
          energyLabel,
          excluded,
        ).pipe(
          tap((promotions) => promotionsStore.update(setProp('results', promotions))),
          map((promotions) => ({
            promotions,
            params: { ...params, fetchMore: promotions.length === count },
          })),
          catchError((error) => {
            console.error(error);
            return of({ promotions: promotionsStore.value.results, params: { ...params, fetchMore: false } });
          }),
        ),
      ),
    );
  }

  /** Gives the status of the report, and ends when the interaction is counted as well. */
  registerInteraction(request: PromotionInteractionRequest): Observable<number> {
    const { promotionID, caseID, type, source, fingerprint, headerData } = request;
    const shown = promotionsStore.value.promotions.find((promotion) => promotion.promotionID === promotionID);
    const counting = shown
      ? this.updateImpression({ promotionID, interactionType: type, amount: 1 }, shown)
      : EMPTY;
    const sessionID$ = request.sessionID
      ? of(request.sessionID)
      : promotionsSessionQuery.sessionID$.pipe(filter(Boolean), take(1));

    return sessionID$.pipe(
      switchMap((sessionID) => {
        const postPromotionInteraction = {
          promotionID,
          ...(caseID && { caseID }),
          type,
          source,
          sessionID,
        };
        const report = this.promotionsApi.postPromotionInteraction(
          { postPromotionInteraction },
          { headers: visitorHeaders(fingerprint, headerData) },
        );
        return merge(sentRequest(report).pipe(map(({ status }) => status)), counting.pipe(ignoreElements()));
      }),
    );
  }

  readonly promotionsParamsComparator = (one: PromotionsParams, other: PromotionsParams): boolean =>
    COMPARED_PARAMS.every((name) => Object.is(one[name], other[name]));

  toPromotions(
    promotions: readonly PromotionRecord[],
    { displayOn }: { displayOn?: DisplayOn },
  ): PromotionRecord[] {
    return promotions.map((promotion) => ({ ...promotion, displayOn }));
  }

  loadImpressions(): Observable<PromotionImpressions> {
    return this.withStorage((storage) => storage.getItem(PROMOTIONS_IMPRESSIONS_STORAGE_KEY)).pipe(
      map(readImpressions),
    );
  }

  putImpressions(impressions: PromotionImpressions = {}): Observable<unknown> {
    return this.withStorage((storage) =>
      storage.setItem(PROMOTIONS_IMPRESSIONS_STORAGE_KEY, JSON.stringify(impressions)),
    );
  }

  loadExcluded(): Observable<string[]> {
    return this.loadImpressions().pipe(map(reachedSerialIDs));
  }

  /** Leaves out the promotions that the user has seen or clicked often enough. */
  processImpressions(
    promotions: readonly PromotionRecord[],
    params: PromotionsParams,
  ): Observable<FetchedPromotions> {
    return this.changeImpressions((impressions) => prepareImpressions(impressions, promotions)).pipe(
      map((impressions) => ({
        promotions: promotions.filter((promotion) => isWithinCaps(impressions, promotion)),
        params,
      })),
    );
  }

  updateImpression(interaction: CountedInteraction, promotion: PromotionRecord): Observable<void> {
    return this.changeImpressions((impressions) =>
      countInteraction(impressions, interaction, promotion),
    ).pipe(map(() => undefined));
  }

  /** One change after another: two promotions that come into view together would lose a count otherwise. */
  private changeImpressions(
    change: (impressions: PromotionImpressions) => PromotionImpressions,
  ): Observable<PromotionImpressions> {
    return defer(() => {
      const work = this.lastWork.then(async () => {
        const held = await firstValueFrom(this.loadImpressions());
        const changed = change(held);
        if (changed !== held) await firstValueFrom(this.putImpressions(changed));
        return changed;
      });
      this.lastWork = work.catch(() => {});
      return from(work);
    });
  }

  private withStorage<Value>(
    use: (storage: PromotionsStorageService) => Observable<Value>,
  ): Observable<Value> {
    return this.storageService
      ? use(this.storageService)
      : throwError(() => new Error('Storage service not set!'));
  }

  private isStillAsked(asked: PromotionsParams) {
    const { params } = promotionsStore.value;
    return params === null || this.promotionsParamsComparator(params, asked);
  }

  private showOrFetchMore({ promotions, params }: FetchedPromotions) {
    const { limit = 0, count = 0, fetchMore } = params;
    if (promotions.length < limit && fetchMore) {
      promotionsStore.update(setProp('params', { ...params, count: count + (count - promotions.length) }));
      return;
    }
    promotionsStore.update(
      setProps((held) => ({
        promotions: [...promotions].sort((one, other) => one.rank - other.rank),
        promotionsParams: held.params,
      })),
    );
  }
}

export const promotionsService = new PromotionsService();
