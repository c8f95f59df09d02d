import { map, type Observable } from 'rxjs';
import { type SparEnergiRecommendation, type SparEnergiStore, sparEnergiStore } from './spar-energi-store';

export class SparEnergiQuery {
  readonly isLoading$: Observable<boolean>;
  readonly hasOverview$: Observable<boolean>;
  readonly energyLabelRecommendation$: Observable<SparEnergiRecommendation | undefined>;

  constructor(private readonly store: SparEnergiStore) {
    this.isLoading$ = store.select(({ isLoading }) => isLoading);
    this.hasOverview$ = store.select(({ hasOverview }) => hasOverview);
    this.energyLabelRecommendation$ = store.entities$.pipe(map(([recommendation]) => recommendation));
  }

  getCount(): number {
    return this.store.getCount();
  }

  hasEntity(addressID: string): boolean {
    return this.store.hasEntity(addressID);
  }

  getEntity(addressID: string): SparEnergiRecommendation | undefined {
    return this.store.getEntity(addressID);
  }
}

export const sparEnergiQuery = new SparEnergiQuery(sparEnergiStore);
