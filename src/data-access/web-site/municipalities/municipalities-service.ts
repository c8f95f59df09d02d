/*
 * Loads the municipalities and their plans into the store, and passes other municipality requests
 * straight to the API. load() and loadPlans() are signs without a result, handled by two
 * subscriptions that the constructor sets up; the fetch and find methods return streams. The list
 * has to be in the store by the time plans arrive, or those plans are dropped.
 */
import { filter, map, type Observable, Subject, switchMap, tap } from 'rxjs';
import type { AddressType } from '@/api-client/enums';
import type { AdditionalCityName, MunicipalityPlan } from '@/api-client/records/municipality';
import { createMunicipalitiesApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, upsertEntities } from '@/state/entity-store';
import { municipalitiesQuery } from './municipalities-query';
import { type MunicipalityWithPlans, municipalitiesStore } from './municipalities-store';

export class MunicipalitiesService {
  private readonly api = createMunicipalitiesApi();

  private readonly load$ = new Subject<void>();
  /**
   * Both are needed: the address is what the API is asked about, the code is where the plans are
   * stored.
   */
  private readonly loadPlans$ = new Subject<{ municipalityCode: number; addressID: string }>();

  constructor() {
    // Subscribed at construction, because a sign sent to a Subject without subscribers is lost.
    this.doLoad();
    this.doLoadPlans();
  }

  load(): void {
    this.load$.next();
  }

  loadPlans(municipalityCode: number, addressID: string): void {
    this.loadPlans$.next({ municipalityCode, addressID });
  }

  /** Once the list is held, a stream of it that does not end. */
  fetchMunicipalities(): Observable<readonly MunicipalityWithPlans[]> {
    // Decided when the method is called, not when the stream is subscribed to. An empty list
    // counts as not held and is fetched again.
    if (municipalitiesQuery.getCount() > 0) return municipalitiesQuery.municipalities$;
    return sentRequestBody(this.api.municipalities()).pipe(
      map((body) => body?.municipalities ?? []),
      tap((municipalities) => municipalitiesStore.update(setEntities(municipalities))),
    );
  }

  /**
   * Gives the first match or undefined, and fills the store on the way if it was empty. From a
   * held list the stream stays open and may emit again.
   */
  findMunicipality(
    isWanted: (municipality: MunicipalityWithPlans) => boolean,
  ): Observable<MunicipalityWithPlans | undefined> {
    return this.fetchMunicipalities().pipe(map((municipalities) => municipalities.find(isWanted)));
  }

  fetchMunicipalityPageInfo(municipalityCode: number): Observable<unknown> {
    return sentRequestBody(this.api.getMunicipalityPageInfo({ municipalityCode }));
  }

  fetchHeatmapData(addressType: AddressType): Observable<unknown> {
    return sentRequestBody(this.api.getMunicipalitiesHeatMap({ addressType }));
  }

  fetchZipCodesHeatmapDataByMunicipalityCode(
    addressType: AddressType,
    municipalityCode: number,
  ): Observable<unknown> {
    return sentRequestBody(this.api.getZipCodesHeatMapByMunicipality({ addressType, municipalityCode }));
  }

  /**
   * Asks the API at every subscription; places are not kept in the store.
   */
  fetchMunicipalityPlaces({
    municipalityCode,
  }: {
    municipalityCode: number;
  }): Observable<AdditionalCityName[]> {
    return sentRequestBody(this.api.getMunicipalityAdditionalCityNames({ municipalityCode }));
  }

  findMunicipalityPlace(
    municipality: { municipalityCode: number },
    isWanted: (place: AdditionalCityName) => boolean,
  ): Observable<AdditionalCityName | undefined> {
    // An answer without a body gives undefined, like a search without a match.
    return this.fetchMunicipalityPlaces(municipality).pipe(map((places) => places?.find(isWanted)));
  }

  /**
   * Leaves the store alone; doLoadPlans does the storing.
   */
  fetchMunicipalityPlansByAddressID(addressID: string): Observable<MunicipalityPlan[]> {
    return sentRequestBody(this.api.getMunicipalityPlans({ addressID }));
  }

  /**
   * A look at the store as it is now: undefined until the list has been loaded.
   */
  getByMunicipalityCode(municipalityCode: number): MunicipalityWithPlans | undefined {
    return municipalitiesStore.getEntity(municipalityCode);
  }

  /**
   * Once a list is held, further signs are ignored. A second sign before the answer replaces the
   * running request. The failure is handled inside switchMap, so that it ends that one request and
   * not the subscription, and a later load() can try again.
   */
  private doLoad() {
    this.load$
      .pipe(
        filter(() => municipalitiesQuery.getCount() === 0),
        switchMap(() =>
          this.fetchMunicipalities().pipe(logFailure('error', 'Failed to fetch municipalities due to:')),
        ),
      )
      .subscribe();
  }

  /**
   * The newest request wins: after loadPlans(101, 'a') and, before its answer, loadPlans(147,
   * 'b'), only 147 gets plans. The check for the municipality comes after the fetch, so a list
   * that arrives in the meantime still counts.
   */
  private doLoadPlans() {
    this.loadPlans$
      .pipe(
        filter(({ municipalityCode }) => !municipalitiesQuery.hasPlans(municipalityCode)),
        switchMap(({ municipalityCode, addressID }) =>
          this.fetchMunicipalityPlansByAddressID(addressID).pipe(
            map((plans) => ({ municipalityCode, plans })),
            logFailure(
              'error',
              `Failed to fetch municipality plans for municipalityCode: ${municipalityCode} and addressID: ${addressID} due to:`,
            ),
          ),
        ),
        // Plans alone would make a municipality without a name.
        filter(({ municipalityCode }) => municipalitiesStore.hasEntity(municipalityCode)),
      )
      .subscribe((municipality) => municipalitiesStore.update(upsertEntities(municipality)));
  }
}

export const municipalitiesService = new MunicipalitiesService();
