/*
 * Keeps custom areas by customAreaID, along with a flag that CustomAreasService raises during a
 * request.
 */
import type { CustomArea } from '@/api-client/records/location';
import { createStore } from '@/state/entity-store';

export const customAreasStore = createStore<{ isLoading: boolean }, CustomArea, string | number>({
  name: 'customAreas',
  initialState: { isLoading: false },
  idKey: 'customAreaID',
});
