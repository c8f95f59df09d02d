import { takeOutOddities } from './take-out-oddities';

const warn = jest.spyOn(console, 'warn').mockImplementation();
beforeEach(() => warn.mockClear());

const picture = { imageSources: [{ url: '/a.jpeg', size: { width: 100, height: 80 } }] };
const home = (fields: object) => ({ caseID: '7', addressType: 'villa', priceCash: 100, ...fields });

it.each<[string, object, object]>([
  [
    'a picture without a size',
    { images: [{ imageSources: [{ url: '/b' }] }, picture] },
    { images: [picture] },
  ],
  [
    'a picture without sources',
    { images: [{}, null, { imageSources: [] }, picture], defaultImage: {} },
    { images: [picture] },
  ],
  [
    'a logo without sources',
    { realtor: { realtorBranch: { name: 'Nord', logo: {} } } },
    { realtor: { realtorBranch: { name: 'Nord' } } },
  ],
  [
    'a logo that is the name of a file',
    { realtor: { realtorBranch: { name: 'Nord', logo: 'nord.svg' } } },
    { realtor: { realtorBranch: { name: 'Nord' } } },
  ],
  ['what the backend has nothing for', { address: null, nextOpenHouse: { date: null } }, {}],
  ['a place without a longitude', { coordinates: { lat: 55 } }, {}],
  ['a place in texts', { coordinates: { lat: '55.5', lon: ' ' } }, {}],
  ['a place in one text', { coordinates: '55.5 10.4' }, {}],
  [
    'fields of another kind',
    { priceCash: { amount: 1 }, images: 'none', address: [], descriptionTitle: true },
    { priceCash: undefined },
  ],
  [
    'a number as a text and a text as a number',
    { priceCash: '0', address: { houseNumber: 12 } },
    { priceCash: 0, address: { houseNumber: '12' } },
  ],
])('leaves %s out of its home', (_, given, kept) => {
  const answer = { cases: [home(given)] };
  takeOutOddities(answer, '/search');
  expect(answer).toEqual({ cases: [home(kept)] });
});

it('leaves an odd home out of its list, says so once, and keeps the others', () => {
  const answer = {
    cases: [home({}), { addressType: 'villa' }, null, 'home', home({ images: [{}] })],
    totalHits: 5,
  };
  takeOutOddities(answer, '/search/list/cases');
  expect(answer).toEqual({ cases: [home({}), home({ images: [] })], totalHits: 5 });
  expect(warn.mock.calls).toEqual([
    ['Left out of the answer to /search/list/cases: cases[1], cases[2], cases[3], cases[4].images[0]'],
  ]);
});

it.each<[string, object, object]>([
  [
    'a suggested address, which has the id of its case alone',
    { addresses: [{ name: 'Skolevej 1', caseID: '7' }, { name: 'Skolevej 2' }] },
    { addresses: [{ name: 'Skolevej 1', caseID: '7' }] },
  ],
  ['whether a realtor is new', { realtorID: '1', isNew: true }, { realtorID: '1', isNew: true }],
  ['the place of a series without figures', [null, [{ value: 1 }, null]], [null, [{ value: 1 }]]],
  ['no place for an odd record', [{ at: '2024' }, null], [{ at: '2024' }]],
])('keeps %s', (_, answer, kept) => {
  takeOutOddities(answer, '/search');
  expect(answer).toEqual(kept);
});

it('keeps names that every record knows', () => {
  const answer = { cases: [home({ constructor: { toString: [1] } })] };
  takeOutOddities(answer, '/search');
  expect(answer).toEqual({ cases: [home({ constructor: { toString: [1] } })] });
});

it('keeps a drawn area as it was sent: its coordinates are numbers, and its corners say that they have no properties', () => {
  const corner = { geometry: { type: 'Point', coordinates: [10, 55] }, properties: null };
  const query = { polygon: { features: [corner] } };
  const answer = { searches: [{ searchID: 'a', query }] };
  takeOutOddities(answer, '/user/searches');
  expect(answer).toEqual({
    searches: [{ searchID: 'a', query: { polygon: { features: [{ ...corner, properties: null }] } } }],
  });
  expect(warn).not.toHaveBeenCalled();
});
