import { filter, map, type Observable, of, Subject, switchMap, tap } from 'rxjs';
import type { EnergyLabelRecommendation } from '@/api-client/records/energy-label';
import { createAddressesApi } from '@/api-client/setup/factories';
import { logFailure } from '@/data-access/utils/log-failure';
import { sentRequest } from '@/data-access/utils/sent-request';
import { setEntities, setProp } from '@/state/entity-store';
import { sparEnergiQuery } from './spar-energi-query';
import { type SparEnergiRecommendation, sparEnergiStore } from './spar-energi-store';

const FOUND = 200;

/** What better insulation and the like would make of the energy label of a home. */
export class SparEnergiService {
  private readonly api = createAddressesApi();

  private readonly load$ = new Subject<{ addressID: string; isPublic?: boolean }>();

  constructor() {
    this.doLoad();
  }

  /** Does nothing for an address that is not public. */
  load(request: { addressID: string; isPublic?: boolean }): void {
    this.load$.next(request);
  }

  fetchEnergyLabel(addressID: string): Observable<SparEnergiRecommendation | undefined> {
    const held = sparEnergiQuery.getEntity(addressID);
    if (held) return of(held);
    return sentRequest(this.api.getEnergyLabelRecommendation({ addressID })).pipe(
      map(({ status, data }) =>
        status === FOUND && data ? this.toEnergyLabelRecommendation(addressID, data) : undefined,
      ),
    );
  }

  toEnergyLabelRecommendation(
    addressID: string,
    { energyLabelCurrent, energyLabelRecommended, savings }: EnergyLabelRecommendation,
  ): SparEnergiRecommendation {
    return {
      addressID,
      currentEnergyLabel: energyLabelCurrent.toUpperCase(),
      newEnergyLabel: energyLabelRecommended.toUpperCase(),
      profitableProposal: savings,
    };
  }

  private doLoad() {
    this.load$
      .pipe(
        filter(({ isPublic }) => isPublic === true),
        tap(() => sparEnergiStore.update(setProp('isLoading', true))),
        switchMap(({ addressID }) =>
          this.fetchEnergyLabel(addressID).pipe(
            logFailure(
              'error',
              `Failed to fetch energy label recommendation from SparEnergi for "${addressID}" due to:`,
              undefined,
            ),
          ),
        ),
      )
      .subscribe((recommendation) => {
        if (recommendation)
          sparEnergiStore.update(setEntities([recommendation]), setProp('isLoading', false));
        else sparEnergiStore.update(setProp('isLoading', false));
      });
  }
}

export const sparEnergiService = new SparEnergiService();
