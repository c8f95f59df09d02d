// What the steps of the filter sliders are called.

export const levelSteps = ['1 plan', '2 plan', '3 plan', '4+ plan'];

export const floorSteps = [
  'Kælder',
  'Stue',
  '1 etage',
  '2 etage',
  '3 etage',
  '4 etage',
  '5 etage',
  '6+ etage',
];

export const buildYearSteps = [
  '1900',
  '1910',
  '1920',
  '1930',
  '1940',
  '1950',
  '1960',
  '1970',
  '1980',
  '1990',
  '2000',
  '2010',
  '2020',
];

export const roomsSteps = ['0', '1', '2', '3', '4', '5', '6+'];
export const roomsStepsHighest = 6;

const FIRST_SOLD_YEAR = 1992;
const LAST_SOLD_YEAR = 2023;
export const soldYearSteps = Array.from({ length: LAST_SOLD_YEAR - FIRST_SOLD_YEAR + 1 }, (_, step) =>
  String(FIRST_SOLD_YEAR + step),
);

export const floorsMap: Readonly<Record<number, string>> = {
  [-1]: 'Kælder',
  0: 'Stueetage',
  1: '1 etage',
  2: '2 etage',
  3: '3 etage',
  4: '4 etage',
  5: '5 etage',
  6: '6+ etage',
};

export const levelsMap: Readonly<Record<number, string>> = {
  1: '1 plan',
  2: '2 plan',
  3: '3 plan',
  4: '4+ plan',
};
