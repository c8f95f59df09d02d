import { CaseFactory } from '@/domain/domain-cases/case-factory';
import { caseFacts, casePrice } from './case-facts';

const home = {
  ...CaseFactory.build(),
  housingArea: 142,
  numberOfRooms: 4,
  lotArea: 812,
  monthlyExpense: 1250,
};

it.each([
  [{}, ['142 m²', '4 værelser']],
  [{ numberOfRooms: 1 }, ['142 m²', '1 værelse']],
  [{ housingArea: undefined, numberOfRooms: undefined }, ['- m²']],
  [{ addressType: 'full year plot' }, ['Grund: 812 m²', 'Ejerudg. 1.250 kr./md']],
  [{ addressType: 'holiday plot', monthlyExpense: 0 }, ['Grund: 812 m²']],
] as const)('tells of a home with %j: %j', (fields, facts) => {
  expect(caseFacts({ ...home, ...fields })).toEqual(facts);
});

it('tells the facts that the caller asks for, but for those that the listing lacks', () => {
  const wanted = [
    { prop: 'yearBuilt', formatter: (year: string) => `Fra ${year}` },
    { prop: 'lotArea', formatter: (area: string) => `${area} m² grund` },
  ] as const;
  expect(caseFacts({ ...home, yearBuilt: undefined }, wanted)).toEqual(['812 m² grund']);
});

it.each([
  ['the rent of a home to rent', true, { priceCash: 28_500, monthlyExpense: 9500 }, '9.500 kr./mdr. leje'],
  ['its deposit where the rent is missing', true, { priceCash: 28_500, monthlyExpense: 0 }, '28.500 kr.'],
  ['the price of a home for sale', false, { priceCash: 1_900_000 }, '1.900.000 kr.'],
  ['a free home', false, { priceCash: 0 }, '0 kr.'],
  ['an unknown price', false, { priceCash: undefined }, '- kr.'],
])('writes %s', (_, isForRent, fields, price) => {
  expect(casePrice({ ...home, ...fields }, isForRent)).toBe(price);
});
