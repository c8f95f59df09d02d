import { map, type Observable } from 'rxjs';
import { createMiscellaneousApi } from '@/api-client/setup/factories';
import type { MiscellaneousApi } from '@/api-client/tags';
import { sentRequestBody } from '@/data-access/utils/sent-request';
import type { BoundingBox } from '@/domain/search/search-filters';

export class BboxService {
  private readonly api = createMiscellaneousApi();

  /** The box round all of the named places; empty when the backend knows none. */
  fetchBbox(places: Parameters<MiscellaneousApi['aggregateBbox']>[0]): Observable<BoundingBox | []> {
    return sentRequestBody(this.api.aggregateBbox(places)).pipe(map((box) => box ?? []));
  }
}

export const bboxService = new BboxService();
