import { AddressType, CaseStatisticAddressType } from '@/api-client/enums';

/** Both enumerations share their values, so one table can serve homes and statistics. */
export type AddressTypeNames = ReadonlyMap<AddressType | CaseStatisticAddressType, string>;
/** From the name of one to the name of many. */
export type PluralNames = ReadonlyMap<string, string>;

/** A hobby farm reads as a farm, and so has no name of its own. */
export const AddressTypeSingular = {
  Villa: 'Villa',
  TerracedHouse: 'Rækkehus',
  Condo: 'Ejerlejlighed',
  HolidayHouse: 'Fritidsbolig',
  Allotment: 'Kolonihave',
  Cooperative: 'Andelsbolig',
  Farm: 'Landejendom',
  FullYearPlot: 'Helårsgrund',
  HolidayPlot: 'Fritidsgrund',
  VillaApartment: 'Villalejlighed',
  CattleFarm: 'Kvæggård/-jord',
  PigFarm: 'Svinegård/-jord',
  PlantFarm: 'Planteavlsgård/-jord',
  Forest: 'Skovejendom',
  Special: 'Specialejendom',
  Houseboat: 'Husbåd',
} as const;

export const AddressTypePlural = {
  Villa: 'Villaer',
  TerracedHouse: 'Rækkehuse',
  Condo: 'Ejerlejligheder',
  HolidayHouse: 'Fritidsboliger',
  Allotment: 'Kolonihaver',
  Cooperative: 'Andelsboliger',
  Farm: 'Landejendomme',
  FullYearPlot: 'Helårsgrunde',
  HolidayPlot: 'Fritidsgrunde',
  VillaApartment: 'Villalejligheder',
  CattleFarm: 'Kvæggårde/-jorde',
  PigFarm: 'Svinegårde/-jorde',
  PlantFarm: 'Planteavlsgårde/-jorde',
  Forest: 'Skovejendomme',
  Special: 'Specialejendomme',
  Houseboat: 'Husbåde',
} as const satisfies Record<keyof typeof AddressTypeSingular, string>;

export const CaseStatisticAddressTypeSingular = {
  ...AddressTypeSingular,
  VillaAndTerracedHouse: 'Villa/Rækkehus',
} as const;
export const CaseStatisticAddressTypePlural = {
  ...AddressTypePlural,
  VillaAndTerracedHouse: 'Villaer/Rækkehuse',
} as const;

type Kind = keyof typeof AddressTypeSingular;

export const mappings = (Object.keys(AddressType) as (keyof typeof AddressType)[]).map(
  (kind): [AddressType, string] => [
    AddressType[kind],
    AddressTypeSingular[kind === 'HobbyFarm' ? 'Farm' : kind],
  ],
);
export const mapping: AddressTypeNames = new Map(mappings);

export const pluralMappings = (Object.keys(AddressTypeSingular) as Kind[]).map((kind): [string, string] => [
  AddressTypeSingular[kind],
  AddressTypePlural[kind],
]);
export const plurals: PluralNames = new Map(pluralMappings);

export const statisticMapping: AddressTypeNames = new Map([
  ...mapping,
  [CaseStatisticAddressType.VillaAndTerracedHouse, CaseStatisticAddressTypeSingular.VillaAndTerracedHouse],
]);
export const statisticMappingPlural: PluralNames = new Map([
  ...plurals,
  [
    CaseStatisticAddressTypeSingular.VillaAndTerracedHouse,
    CaseStatisticAddressTypePlural.VillaAndTerracedHouse,
  ],
]);

/** A condo that is let is just a flat. */
export const rentalAddressTypesSynonyms: AddressTypeNames = new Map([
  ...mapping,
  [AddressType.Condo, 'Lejlighed'],
]);

export const realtorsAddressTypesMapping: AddressTypeNames = new Map([
  ...mapping,
  [AddressType.HobbyFarm, 'Lystejendom'],
]);
export const realtorsAddressTypesPlurals: PluralNames = new Map([
  ...plurals,
  ['Lystejendom', 'Lystejendomme'],
]);

/** What people call the kinds whose proper names sound official. */
export const addressTypeSynonymMap: ReadonlyMap<AddressType, { singular: string; plural: string }> = new Map([
  [AddressType.Villa, { singular: 'Hus', plural: 'Huse' }],
  [AddressType.Condo, { singular: 'Lejlighed', plural: 'Lejligheder' }],
  [AddressType.HolidayHouse, { singular: 'Sommerhus', plural: 'Sommerhuse' }],
  [AddressType.FullYearPlot, { singular: 'Byggegrund', plural: 'Byggegrunde' }],
  [AddressType.VillaApartment, { singular: 'Villalejlighed', plural: 'Villalejligheder' }],
  [AddressType.HolidayPlot, { singular: 'Sommerhusgrund', plural: 'Sommerhusgrunde' }],
]);
