import { createStore } from '@/state/entity-store';

export type DanishRegion = { name: string; slug: string };

export const regionsStore = createStore<object, DanishRegion>({
  name: 'regions',
  initialState: {},
  idKey: 'slug',
});
