import { AddressType } from '@/api-client/enums';
import { createAddress } from '@/domain/domain-addresses/create-address';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { caseAttributes } from './case-attributes';

const address = createAddress({ ...sampleAddresses.onMarket, buildings: [{ numberOfToilets: 2 }] });
const FLAT = ['hasTerrace', 'hasElevator', 'hasBalcony'];

it.each<[string, Partial<CaseModel>, string[]]>([
  [
    'a villa with a garden',
    { lotArea: 800, housingArea: 120 },
    ['housingArea', 'lotArea', 'numberOfToilets'],
  ],
  ['a villa without a garden', { lotArea: 0 }, ['numberOfToilets']],
  ['a villa whose own count of toilets is zero', { numberOfToilets: 0 }, []],
  ['a flat', { addressType: AddressType.Condo, lotArea: 800 }, ['numberOfToilets', ...FLAT]],
])('gives the facts of %s', (_, facts, names) => {
  const home = createCase({ caseID: 'home', addressType: AddressType.Villa, ...facts });
  expect(caseAttributes(home, address).map(({ name }) => name)).toEqual(names);
});
