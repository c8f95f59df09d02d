/*
 * Describes a cooperative home that isn't for sale, on top of what notForSale holds. It has no
 * cases; what it adds are register entries and earlier sales, the latest first.
 */
import type { Address, BuildingRegisterEntry, Registration } from '@/api-client/records/address';
import { notForSale } from './not-for-sale';

const slug = 'mosevej-7b-1-tv-6999-blaabaek-_9990213__7b__1__tv';
/**
 * Used for roadName and for road.name, so the two can't drift apart.
 */
const roadName = 'OFFMARKET: Mosevej';

/**
 * Years, housing area and number of floors repeat those of mainBuilding by hand, so a change there
 * has to be made here too.
 */
const registeredBuilding: BuildingRegisterEntry = {
  buildingName: 'Mosevej 7B, 6999 Blåbæk',
  valuationDate: '2020-10-01',
  propertyValue: 1_900_000,
  lotValue: 420_000,
  cadastreNumber: '14a',
  homeownersAssociationCode: '0',
  propertyType: 'Andelsbolig',
  yearBuilt: 1900,
  yearRenovated: 1995,
  housingArea: 200,
  businessArea: 0,
  unspecifiedArea: 0,
  combinedArea: 300,
  numberOfFloors: 2,
  heatingInstallation: 'Fjernvarme',
  supplementaryHeating: 'Brændeovn',
  supplementaryHeatingUtility: 'Ingen',
  numberOfBuildingsWithKitchen: 1,
  kitchenAccess: 'Eget køkken med afløb',
  toiletAccess: 'Vandskyllende toilet i boligen',
  numberOfToilets: 2,
  bathAccess: 'Badeværelse i boligen',
  numberOfBaths: 1,
  externalWallMaterial: 'Mursten',
  supplementaryExternalWallMaterial: 'Træ',
  roofingMaterial: 'Tegl',
  supplementaryRoofingMaterial: 'Tagpap',
  asbestosContainingMaterial: true,
};

/**
 * What both sales share. The price per square metre follows from the area of 200: 500,000 / 200 =
 * 2,500 and 650,000 / 200 = 3,250.
 */
const sale: Registration = { area: 200, type: 'normal', municipalityCode: 999, propertyNumber: 21_307 };

export const offMarket: Address = {
  ...notForSale,
  addressID: slug,
  slug,
  roadName,
  road: { name: roadName },
  houseNumber: '7B',
  floor: '1',
  door: 'tv',
  addressType: 'cooperative',
  detailedInformation: {
    BBR: [registeredBuilding, { ...registeredBuilding, buildingName: 'Mosevej 7C, 6999 Blåbæk' }],
  },
  registrations: [
    { ...sale, registrationID: '1', date: '2021-01-01', amount: 500_000, perAreaPrice: 2_500 },
    { ...sale, registrationID: '2', date: '2020-05-16', amount: 650_000, perAreaPrice: 3_250 },
  ],
};
