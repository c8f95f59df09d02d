import { catchError, EMPTY, filter, map, type Observable, Subject, switchMap, tap } from 'rxjs';
import type { AddressType } from '@/api-client/enums';
import type { ZipCode, ZipCodeRoad } from '@/api-client/records/location';
import { createZipCodesApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities } from '@/state/entity-store';
import { findByZipCode } from './group-zip-codes';
import { zipCodesQuery } from './zip-codes-query';
import { zipCodesStore } from './zip-codes-store';

export type ZipCodeRoads = { roads?: ZipCodeRoad[]; customRoads?: ZipCodeRoad[] };

export class ZipCodesService {
  private readonly zipCodesApi = createZipCodesApi();

  private readonly load$ = new Subject<void>();

  constructor() {
    this.doLoad();
  }

  load(): void {
    this.load$.next();
  }

  /** Once the list is held, a stream of it that does not end. */
  fetchZipCodes(): Observable<readonly ZipCode[]> {
    if (zipCodesQuery.getCount() > 0) return zipCodesQuery.zipCodes$;
    return sentRequestBody(this.zipCodesApi.zipCodes()).pipe(
      map((body) => body?.zipCodes ?? []),
      tap((zipCodes) => zipCodesStore.update(setEntities(zipCodes))),
    );
  }

  fetchZipCodeRoads(zipCode: number | string): Observable<ZipCodeRoads> {
    return sentRequestBody(this.zipCodesApi.roadsOfZipCode({ zipCode, includeCustom: true }));
  }

  findZipCodes(isWanted: (zipCode: ZipCode) => boolean): Observable<ZipCode[]> {
    return this.fetchZipCodes().pipe(map((zipCodes) => zipCodes.filter(isWanted)));
  }

  findZipCodeRoad(
    zipCode: number | string,
    isWanted: (road: ZipCodeRoad) => boolean,
  ): Observable<ZipCodeRoad | undefined> {
    return this.fetchZipCodeRoads(zipCode).pipe(
      map((body) => [...(body?.roads ?? []), ...(body?.customRoads ?? [])].find(isWanted)),
    );
  }

  fetchHeatmapData(addressType: AddressType): Observable<unknown> {
    return sentRequestBody(this.zipCodesApi.getZipCodesHeatMap({ addressType }));
  }

  /** Looks among the zip codes that are held, without asking for them. */
  getByZipCode(value: number | string): ZipCode | undefined {
    return findByZipCode([...zipCodesStore.value.entities.values()], value);
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(() => zipCodesQuery.getCount() === 0),
        switchMap(() =>
          this.fetchZipCodes().pipe(
            catchError((error) => {
              console.warn(error);
              return EMPTY;
            }),
          ),
        ),
      )
      .subscribe();
  }
}

export const zipCodesService = new ZipCodesService();
