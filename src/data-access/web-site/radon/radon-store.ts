import { createStore } from '@/state/entity-store';

/** The risk class of the place; null where none is known. */
export type RadonRating = { addressID: string; rating: number | null };

export const radonStore = createStore<object, RadonRating>({
  name: 'addressRadonRating',
  initialState: {},
  idKey: 'addressID',
});
