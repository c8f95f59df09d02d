/** One choice of a filter. */
export type AddressTypeOption = {
  text: string;
  /** The word that the web site's addresses use. */
  value: string;
};

const villa = option('Villa', 'villa');
const condo = option('Ejerlejlighed', 'ejerlejlighed');
const terracedHouse = option('Rækkehus', 'raekkehus');
const holidayHouse = option('Fritidsbolig', 'fritidsbolig');
const cooperative = option('Andelsbolig', 'andelsbolig');
const farm = option('Landejendom', 'landejendom');
const fullYearPlot = option('Helårsgrund', 'helaarsgrund');
const villaApartment = option('Villalejlighed', 'villalejlighed');
const holidayPlot = option('Fritidsgrund', 'fritidsgrund');
const houseboat = option('Husbåd', 'husbaad');

export const addressTypes: readonly AddressTypeOption[] = [
  villa,
  condo,
  terracedHouse,
  holidayHouse,
  cooperative,
  farm,
  fullYearPlot,
  villaApartment,
  holidayPlot,
  houseboat,
];

export const caseStatisticsAddressTypes: readonly AddressTypeOption[] = [
  ...addressTypes,
  option('Villa/Rækkehus', 'villa/raekkehus'),
];

export const rentalsAddressTypes: readonly AddressTypeOption[] = [
  villa,
  option('Lejlighed', condo.value),
  holidayHouse,
  villaApartment,
  terracedHouse,
  farm,
];

export const soldAddressTypes: readonly AddressTypeOption[] = [
  villa,
  condo,
  terracedHouse,
  holidayHouse,
  farm,
  villaApartment,
];

export const farmAddressTypes: readonly AddressTypeOption[] = [
  option('Kvæggård/-jord', 'kvaeggaard'),
  option('Svinegård/-jord', 'svinegaard'),
  option('Planteavlsgård/-jord', 'planteavlsgaard'),
  option('Skovejendom', 'skovejendom'),
  farm,
  option('Specialejendom', 'specialejendom'),
];
export const mainFarmAddressTypes = farmAddressTypes;
export const farmAddressTypesDisjoint: readonly AddressTypeOption[] = [farm];

function option(text: string, value: string): AddressTypeOption {
  return { text, value };
}
