/*
 * Asks the API for the names that belong to location slugs, and hands on the whole response rather
 * than its body alone.
 */
import type { Observable } from 'rxjs';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import { abortableRequest } from '@/data-access/utils/abortable-request';
import type { HttpResponse } from '@/platform/http/http-client';

/**
 * A kind that is left out is sent as an empty set, since new Set(undefined) is empty.
 */
type LocationSlugs = {
  [field in 'roads' | 'provinces' | 'places' | 'cities' | 'municipalities']?: readonly string[];
};

export class LocationsService {
  private readonly miscellaneousApi = createMiscellaneousApi();

  /** The names behind the words that stand for places in the web site's addresses. */
  findNamesFromSlugs(slugs: LocationSlugs): Observable<HttpResponse> {
    // Sets drop repeated slugs. Note that places goes out under the name placeNames.
    return abortableRequest(this.miscellaneousApi, this.miscellaneousApi.locationsSlug, {
      roads: new Set(slugs.roads),
      provinces: new Set(slugs.provinces),
      placeNames: new Set(slugs.places),
      cities: new Set(slugs.cities),
      municipalities: new Set(slugs.municipalities),
    });
  }
}

export const locationsService = new LocationsService();
