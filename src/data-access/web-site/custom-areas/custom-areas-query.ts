/*
 * Offers the list of custom areas held in the store as a stream.
 */
import { customAreasStore } from './custom-areas-store';

export class CustomAreasQuery {
  readonly customAreas$ = customAreasStore.entities$;
}

export const customAreasQuery = new CustomAreasQuery();
