import type { Observable } from 'rxjs';
import type { CustomArea } from '@/api-client/records/location';
import { type CustomAreasStore, customAreasStore } from './custom-areas-store';

export class CustomAreasQuery {
  readonly customAreas$: Observable<readonly CustomArea[]>;

  constructor(store: CustomAreasStore) {
    this.customAreas$ = store.entities$;
  }
}

export const customAreasQuery = new CustomAreasQuery(customAreasStore);
