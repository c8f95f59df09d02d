import type { GisPointTypeEnum } from '@/api-client/enums';
import type { Address } from '@/api-client/records/address';
import { mainBuilding } from './main-building';

// No coordinate system that the backend names: maps have to do without such an address.
const noSystem: string = 'none';

/** What the homes outside the ordinary market have in common. */
export const notForSale = {
  _links: { self: { href: 'https://kalvora.example/addresses/placeholder' } },
  zipCode: 6999,
  cityName: 'Blåbæk',
  placeName: 'Skovkanten',
  coordinates: { lat: 0, lon: 0, type: noSystem as GisPointTypeEnum },
  daysOnMarket: { total: 42, realtors: null },
  cases: [],
  buildings: [mainBuilding],
  municipality: {
    municipalityCode: 999,
    name: 'Blåbæk',
    population: 43_210,
    incomeTax: 1.5,
    landValueTax: 2.5,
    numberOfSchools: 5,
    plandataUrl: 'https://plandata.example/999',
    municipalityUrl: 'https://blaabaek.example',
  },
  localConditions: {
    localPlan: { date: '2015-03-20', url: 'https://plandata.example/999/lokalplan-12' },
    burglaryRisk: { value: 'veryLow', municipalityAverage: 1, provinceAverage: 5, countryAverage: 10 },
    radonInMunicipality: 'medium',
    waterHardness: 'hard',
    soilPollution: [
      { evidenceLevel: 'None', distance: 10 },
      { evidenceLevel: 'None', distance: 10 },
      { evidenceLevel: 'None', distance: 10 },
    ],
  },
  statistics: {
    municipality: {
      averagePlacePrice: 15_400,
      averageWeightedArea: 138,
      averageTimeOnMarket: 94,
      averageSalesDiscount: 4,
    },
    area: { homesForSale: 17 },
  },
  distanceToNearbyLocations: { trainStation: 1_200, busStop: 250 },
} satisfies Partial<Address>;
