import type { Province } from '@/api-client/records/location';
import { createStore } from '@/state/entity-store';

export const provincesStore = createStore<{ isLoading: boolean }, Province, string | number>({
  name: 'provinces',
  initialState: { isLoading: false },
  idKey: 'provinceCode',
});
