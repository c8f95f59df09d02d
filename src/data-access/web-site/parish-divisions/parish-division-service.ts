import type { Observable } from 'rxjs';
import type { AddressType } from '@/api-client/enums';
import { createParishDivisionApi } from '@/api-client/setup/factories';
import { sentRequestBody } from '@/data-access/utils/sent-request';

export class ParishDivisionService {
  private readonly api = createParishDivisionApi();

  fetchHeatmapData(addressType: AddressType): Observable<unknown> {
    return sentRequestBody(this.api.getParishDivisionHeatMap({ addressType }));
  }

  fetchHeatmapDataByMunicipalityCode(
    addressType: AddressType,
    municipalityCode: number,
  ): Observable<unknown> {
    return sentRequestBody(
      this.api.getParishDivisionsHeatMapByMunicipality({ addressType, municipalityCode }),
    );
  }

  fetchHeatmapDataByZipCode(addressType: AddressType, zipCode: number): Observable<unknown> {
    return sentRequestBody(this.api.getParishDivisionsHeatMapByZipCode({ addressType, zipCode }));
  }
}

export const parishDivisionService = new ParishDivisionService();
