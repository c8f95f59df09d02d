/*
 * Holds the figures of a house and its outbuilding, in which housing, business and other area add
 * up to the total: 200 + 0 + 100 = 300.
 */
import type { Building } from '@/api-client/records/address';

export const mainBuilding: Building = {
  buildingNumber: '1',
  buildingName: 'Fritliggende enfamilieshus',
  yearBuilt: 1900,
  yearRenovated: 1995,
  housingArea: 200,
  businessArea: 0,
  otherArea: 100,
  totalArea: 300,
  numberOfFloors: 2,
  numberOfKitchens: 1,
  externalWallMaterial: 'Mursten',
  supplementaryExternalWallMaterial: 'Træ',
  roofingMaterial: 'Tegl',
  supplementaryRoofingMaterial: 'Tagpap',
  heatingInstallation: 'Fjernvarme',
  supplementaryHeating: 'Brændeovn',
  asbestosContainingMaterial: 'Ingen',
};

/**
 * What isn't set here, such as materials and heating, follows mainBuilding. The areas are 42 + 0 +
 * 42 = 84.
 */
export const outbuilding: Building = {
  ...mainBuilding,
  buildingNumber: '2',
  buildingName: 'Udhus',
  yearBuilt: 1800,
  yearRenovated: 2000,
  housingArea: 42,
  otherArea: 42,
  totalArea: 84,
  numberOfFloors: 1,
  numberOfKitchens: 0,
};
