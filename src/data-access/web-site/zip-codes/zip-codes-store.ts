import type { ZipCode } from '@/api-client/records/location';
import { createStore } from '@/state/entity-store';

export const zipCodesStore = createStore<object, ZipCode, number>({
  name: 'zipCodes',
  initialState: {},
  idKey: 'zipCode',
});
