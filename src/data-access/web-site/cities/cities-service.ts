import { map, type Observable } from 'rxjs';
import type { ZipCode, ZipCodeRoad } from '@/api-client/records/location';
import { type ZipCodeRoads, zipCodesService } from '@/data-access/web-site/zip-codes/zip-codes-service';

/** Cities are the names of the zip codes. */
export class CitiesService {
  fetchCities(): Observable<string[]> {
    return zipCodesService.fetchZipCodes().pipe(map((zipCodes) => this.mapZipCodesToCities(zipCodes)));
  }

  fetchCityRoads(zipCode: number | string): Observable<ZipCodeRoads> {
    return zipCodesService.fetchZipCodeRoads(zipCode);
  }

  /** The last one, where several zip codes match. */
  findCity(isWanted: (zipCode: ZipCode) => boolean): Observable<ZipCode | undefined> {
    return zipCodesService.findZipCodes(isWanted).pipe(map((zipCodes) => zipCodes.at(-1)));
  }

  findCityRoad(
    zipCode: number | string,
    isWanted: (road: ZipCodeRoad) => boolean,
  ): Observable<ZipCodeRoad | undefined> {
    return zipCodesService.findZipCodeRoad(zipCode, isWanted);
  }

  /** By character code, as the web site's pages expect: Å comes before Æ and Ø. */
  mapZipCodesToCities(zipCodes: readonly ZipCode[]): string[] {
    return zipCodes.map(({ name }) => name).sort();
  }
}

export const citiesService = new CitiesService();
