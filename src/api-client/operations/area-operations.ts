import type { Institution } from '@/api-client/records/institution';
import type { Province, ZipCode, ZipCodeRoad } from '@/api-client/records/location';
import type { AdditionalCityName, Municipality } from '@/api-client/records/municipality';
import { answers, unread } from './operation';

/** Reference data on municipalities, parishes, provinces and zip codes. */
export const areaOperations = {
  municipalities: answers<{ municipalities?: Municipality[] }>().get('/municipalities', {
    query: ['zipCodes', 'cities', 'roadID', 'additionalCityNameID'],
  }),
  getMunicipalitiesHeatMap: unread().get('/municipalities/heatmap', { query: ['addressType!'] }),
  getMunicipalityAdditionalCityNames: unread<AdditionalCityName[]>().get(
    '/municipalities/{municipalityCode}/additional_city_names',
  ),
  getMunicipalityInstitutions: answers<Institution[]>().get(
    '/municipalities/{municipalityCode}/institutions',
  ),
  getMunicipalityPageInfo: unread().get('/municipalities/{municipalityCode}/page_info'),

  getParishDivisionHeatMap: unread().get('/parish_division/heatmap', { query: ['addressType!'] }),
  getParishDivisionsHeatMapByMunicipality: unread().get(
    '/municipalities/{municipalityCode}/parish_divisions/heatmap',
    { query: ['addressType!'] },
  ),
  getParishDivisionsHeatMapByZipCode: unread().get('/zip_codes/{zipCode}/parish_divisions/heatmap', {
    query: ['addressType!'],
  }),

  provinces: unread<{ provinces?: Province[] }>().get('/provinces'),
  getProvincePageInfo: unread().get('/provinces/{provinceCode}/page_info'),

  zipCodes: answers<{ zipCodes?: ZipCode[] }>().get('/zip_codes'),
  roadsOfZipCode: unread<{ roads?: ZipCodeRoad[]; customRoads?: ZipCodeRoad[] }>().get(
    '/zip_codes/{zipCode}/roads',
    { query: ['includeCustom'] },
  ),
  getZipCodesHeatMap: unread().get('/zip_codes/heatmap', { query: ['addressType!'] }),
  getZipCodesHeatMapByMunicipality: unread().get('/municipalities/{municipalityCode}/zip_codes/heatmap', {
    query: ['addressType!'],
  }),
  getZipCodePageInfo: unread().get('/zip_codes/{zipCode}/page_info'),

  marketIndexFile: unread().get('/market-index-file'),
};
