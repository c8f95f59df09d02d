import type { RealtorModel } from '@/domain/domain-realtors/create-realtor';
import { createStore } from '@/state/entity-store';

type RealtorsProps = { loading: boolean; error: string | null };

export const realtorsStore = createStore<RealtorsProps, RealtorModel>({
  name: 'realtors',
  initialState: { loading: false, error: null },
  idKey: 'realtorID',
});
