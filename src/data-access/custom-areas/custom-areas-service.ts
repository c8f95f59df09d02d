import { finalize, map, type Observable, tap } from 'rxjs';
import type { CustomArea } from '@/api-client/records/location';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import type { MiscellaneousApi } from '@/api-client/tags';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { setEntities, setProp } from '@/state/entity-store';
import { type CustomAreasQuery, customAreasQuery } from './custom-areas-query';
import { type CustomAreasStore, customAreasStore } from './custom-areas-store';

export class CustomAreasService {
  constructor(
    private readonly customAreasApi: MiscellaneousApi,
    private readonly store: CustomAreasStore,
    private readonly query: CustomAreasQuery,
  ) {}

  /** Once the list is held, a stream of it that does not end. */
  fetchCustomAreas(): Observable<readonly CustomArea[]> {
    if (this.store.getCount() > 0) return this.query.customAreas$;
    this.store.update(setProp('isLoading', true));
    return sentRequestBody(this.customAreasApi.getAllCustomAreas()).pipe(
      map((body) => body?.customAreas ?? []),
      tap((customAreas) => this.store.update(setEntities(customAreas), setProp('isLoading', false))),
      finalize(() => this.store.update(setProp('isLoading', false))),
    );
  }

  findCustomArea(isWanted: (customArea: CustomArea) => boolean): Observable<CustomArea | undefined> {
    return this.fetchCustomAreas().pipe(map((customAreas) => customAreas.find(isWanted)));
  }
}

export const customAreasService = new CustomAreasService(
  createMiscellaneousApi(),
  customAreasStore,
  customAreasQuery,
);
