import { type AddressesService, addressesService } from '@/data-access/addresses/addresses-service';
import { type CasesService, casesService } from '@/data-access/cases/cases-service';
import { type BboxService, bboxService } from '@/data-access/search/bbox-service';
import { type MapQuery, mapQuery } from '@/data-access/search/map-query';
import { type MapService, mapService } from '@/data-access/search/map-service';
import { type SearchService, searchService } from '@/data-access/search/search-service';
import { MobileSearchCommands } from './mobile-search-commands';
import { type MobileSearchQuery, mobileSearchQuery } from './mobile-search-query';
import { type MobileSearchStore, mobileSearchStore } from './mobile-search-store';

/** Runs the searches that follow from the filters, for as long as the app runs. */
export class MobileSearchService extends MobileSearchCommands {
  constructor(
    store: MobileSearchStore,
    protected readonly query: MobileSearchQuery,
    protected readonly searches: SearchService,
    protected readonly maps: MapService,
    protected readonly mapQuery: MapQuery,
    protected readonly cases: CasesService,
    protected readonly addresses: AddressesService,
    protected readonly boxes: BboxService,
  ) {
    super(store);
  }
}

export const mobileSearchService = new MobileSearchService(
  mobileSearchStore,
  mobileSearchQuery,
  searchService,
  mapService,
  mapQuery,
  casesService,
  addressesService,
  bboxService,
);
