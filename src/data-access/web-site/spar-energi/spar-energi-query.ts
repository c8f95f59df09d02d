import { distinctUntilChanged, map } from 'rxjs';
import { type SparEnergiRecommendation, sparEnergiStore } from './spar-energi-store';

export class SparEnergiQuery {
  readonly isLoading$ = sparEnergiStore.select(({ isLoading }) => isLoading);
  readonly hasOverview$ = sparEnergiStore.select(({ hasOverview }) => hasOverview);
  readonly energyLabelRecommendation$ = sparEnergiStore.entities$.pipe(
    map(([recommendation]) => recommendation),
    distinctUntilChanged(),
  );

  getCount(): number {
    return sparEnergiStore.getCount();
  }

  hasEntity(addressID: string): boolean {
    return sparEnergiStore.hasEntity(addressID);
  }

  getEntity(addressID: string): SparEnergiRecommendation | undefined {
    return sparEnergiStore.getEntity(addressID);
  }
}

export const sparEnergiQuery = new SparEnergiQuery();
