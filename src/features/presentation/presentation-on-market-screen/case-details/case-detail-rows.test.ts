import { caseDetailRows } from './case-detail-rows';

const value = (label: string, ...facts: Parameters<typeof caseDetailRows>) =>
  caseDetailRows(...facts).find((row) => row.label === label)?.value;

it.each<[string, ...Parameters<typeof caseDetailRows>, string]>([
  ['Kælder', { basementArea: 35 }, {}, 'Ja (35 m²)'],
  ['Kælder', { basementArea: 0 }, {}, 'Nej'],
  ['Antal plan og etage', {}, { buildings: [{ numberOfFloors: 2 }] }, '2 plan - '],
  ['Antal plan og etage', {}, { floor: '3' }, ' - 3 sal'],
  ['Antal plan og etage', {}, { floor: 'st' }, ' - st'],
  ['Antal plan og etage', {}, { floor: '0' }, ' - st'],
  ['Antal toiletter', { numberOfToilets: 0 }, { buildings: [{ numberOfToilets: 2 }] }, '0'],
  ['Antal toiletter', {}, { buildings: [{ numberOfToilets: 2 }] }, '2'],
  ['Antal toiletter', {}, {}, 'Ikke oplyst'],
  ['Vægtet areal', { weightedArea: 0 }, { weightedArea: 90 }, 'Ikke oplyst'],
  ['Vægtet areal', {}, { weightedArea: 90 }, '90 m²'],
])('%s of %j and %j: %s', (label, home, address, text) => {
  expect(value(label, home, address)).toBe(text);
});
