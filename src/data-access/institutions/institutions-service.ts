import { catchError, filter, map, mergeMap, of, Subject } from 'rxjs';
import { createMunicipalitiesApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import { upsertEntities } from '@/state/entity-store';
import { institutionsStore } from './institutions-store';

export class InstitutionsService {
  private readonly api = createMunicipalitiesApi();

  private readonly load$ = new Subject<number>();

  constructor() {
    this.doLoad();
  }

  /** Once for each municipality, unless its schools could not be had. */
  loadMunicipalityInstitutions(municipalityCode: number): void {
    this.load$.next(municipalityCode);
  }

  private doLoad() {
    this.load$
      .pipe(
        filter((municipalityCode) => !institutionsStore.getEntity(municipalityCode)?.institutions.length),
        mergeMap((municipalityCode) =>
          sentRequestBody(this.api.getMunicipalityInstitutions({ municipalityCode })).pipe(
            map((institutions) => institutions ?? []),
            catchError((error) => {
              console.error(error);
              return of([]);
            }),
            map((institutions) => ({ municipalityCode, institutions })),
          ),
        ),
      )
      .subscribe((loaded) => institutionsStore.update(upsertEntities(loaded)));
  }
}

export const institutionsService = new InstitutionsService();
