import type { Institution } from '@/api-client/records/institution';
import type { Province, ZipCode, ZipCodeRoad } from '@/api-client/records/location';
import type { AdditionalCityName, Municipality } from '@/api-client/records/municipality';
import { answers } from './operation';

/** Reference data on municipalities, parishes, provinces and zip codes. */
export const areaOperations = {
  municipalities: answers<{ municipalities?: Municipality[] }>().get('/municipalities', {
    query: ['zipCodes', 'cities', 'roadID', 'additionalCityNameID'],
  }),
  getMunicipalitiesHeatMap: answers<unknown>().get('/municipalities/heatmap', { query: ['addressType!'] }),
  getMunicipalityAdditionalCityNames: answers<AdditionalCityName[]>().get(
    '/municipalities/{municipalityCode}/additional_city_names',
  ),
  getMunicipalityInstitutions: answers<Institution[]>().get(
    '/municipalities/{municipalityCode}/institutions',
  ),
  getMunicipalityPageInfo: answers<unknown>().get('/municipalities/{municipalityCode}/page_info'),

  getParishDivisionHeatMap: answers<unknown>().get('/parish_division/heatmap', { query: ['addressType!'] }),
  getParishDivisionsHeatMapByMunicipality: answers<unknown>().get(
    '/municipalities/{municipalityCode}/parish_divisions/heatmap',
    { query: ['addressType!'] },
  ),
  getParishDivisionsHeatMapByZipCode: answers<unknown>().get(
    '/zip_codes/{zipCode}/parish_divisions/heatmap',
    { query: ['addressType!'] },
  ),

  provinces: answers<{ provinces?: Province[] }>().get('/provinces'),
  getProvincePageInfo: answers<unknown>().get('/provinces/{provinceCode}/page_info'),

  zipCodes: answers<{ zipCodes?: ZipCode[] }>().get('/zip_codes'),
  roadsOfZipCode: answers<{ roads?: ZipCodeRoad[]; customRoads?: ZipCodeRoad[] }>().get(
    '/zip_codes/{zipCode}/roads',
    { query: ['includeCustom'] },
  ),
  getZipCodesHeatMap: answers<unknown>().get('/zip_codes/heatmap', { query: ['addressType!'] }),
  getZipCodesHeatMapByMunicipality: answers<unknown>().get(
    '/municipalities/{municipalityCode}/zip_codes/heatmap',
    { query: ['addressType!'] },
  ),
  getZipCodePageInfo: answers<unknown>().get('/zip_codes/{zipCode}/page_info'),

  marketIndexFile: answers<unknown>().get('/market-index-file'),
};
