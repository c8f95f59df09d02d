/*
 * Fetches the custom areas and keeps them in the store, from which later calls are served. A
 * search goes through the same fetch, so it fills the store as well.
 */
import { finalize, map, type Observable, tap } from 'rxjs';
import type { CustomArea } from '@/api-client/records/location';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, setProp } from '@/state/entity-store';
import { customAreasQuery } from './custom-areas-query';
import { customAreasStore } from './custom-areas-store';

export class CustomAreasService {
  private readonly customAreasApi = createMiscellaneousApi();

  /** Once the list is held, a stream of it that does not end. */
  fetchCustomAreas(): Observable<readonly CustomArea[]> {
    // An empty answer does not count as held, so the next call asks again.
    if (customAreasStore.getCount() > 0) return customAreasQuery.customAreas$;
    customAreasStore.update(setProp('isLoading', true));
    // The finalize step lowers the flag also after a failure or an early unsubscribe, when tap has
    // not run.
    return sentRequestBody(this.customAreasApi.getAllCustomAreas()).pipe(
      map((body) => body?.customAreas ?? []),
      tap((customAreas) => customAreasStore.update(setEntities(customAreas), setProp('isLoading', false))),
      finalize(() => customAreasStore.update(setProp('isLoading', false))),
    );
  }

  /**
   * Gives the first match or undefined. From a held list it stays open, so callers who want one
   * answer must end it themselves.
   */
  findCustomArea(isWanted: (customArea: CustomArea) => boolean): Observable<CustomArea | undefined> {
    return this.fetchCustomAreas().pipe(map((customAreas) => customAreas.find(isWanted)));
  }
}

export const customAreasService = new CustomAreasService();
