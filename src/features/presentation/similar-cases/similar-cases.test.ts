import { firstValueFrom } from 'rxjs';
import { searchService } from '@/data-access/search/search-service';
import type { CaseModel } from '@/domain/domain-cases/create-case';
import { createCase } from '@/domain/domain-cases/create-case';
import { settled } from '../../../../sample-backend/settled-for-tests';
import { startForTests } from '../../../../sample-backend/start-for-tests';
import { createSimilarCasesFilter } from './create-similar-cases-filter';
import { rankSimilarCases } from './rank-similar-cases';
import { similarCasesService } from './similar-cases-service';
import { similarCasesStore } from './similar-cases-store';

let backend: Awaited<ReturnType<typeof startForTests>>;
afterAll(() => backend.close());

const PLACE = { lat: 56, lon: 10 };
const home = { caseID: 'home', address: { addressID: 'a' }, coordinates: PLACE, priceCash: 2_000_000 };

const similar = (caseID: string, facts: object = {}) => ({
  ...home,
  caseID,
  address: { addressID: caseID },
  ...facts,
});
const ids = (cases: { caseID: string }[]) => cases.map(({ caseID }) => caseID);

it('ranks by all features alike, and leaves out the home and its address', () => {
  const candidates = [
    { ...home },
    similar('same-address', { address: home.address }),
    similar('dearer', { priceCash: 2_400_000 }),
    similar('larger', { housingArea: 100, numberOfRooms: 2 }),
    similar('twin'),
    similar('second-twin'),
    similar('far', { priceCash: 2_100_000, coordinates: { lat: 56.01, lon: 10 } }),
  ];
  expect(ids(rankSimilarCases(candidates, home))).toEqual(['twin', 'second-twin', 'dearer', 'far', 'larger']);
});

it.each([
  ['villa', 5, [2, 8]],
  ['villa', 2, [1, 5]],
  ['villa', undefined, [1, 3]],
  ['full year plot', undefined, [undefined, undefined]],
] as const)('searches for homes much like a %s with %s rooms', (addressType, numberOfRooms, rooms) => {
  const filter = createSimilarCasesFilter({ ...home, addressType, numberOfRooms });
  expect(filter).toMatchObject({ addressTypes: [addressType], priceMin: 1_600_000, priceMax: 2_400_000 });
  expect([filter?.numberOfRoomsMin, filter?.numberOfRoomsMax]).toEqual(rooms);
});

it('keeps the similar homes of each home for a while, and searches again after a failure', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  backend = await startForTests();
  const { cases } = await firstValueFrom(
    searchService.searchListCases({
      addressTypes: ['condo'],
      municipalities: [{ name: 'København' }],
      perPage: 2,
    }),
  );
  const [first, second] = cases.map((listing) => createCase(listing)) as [CaseModel, CaseModel];
  await backend.reset();

  similarCasesService.fetchSimilarCases(first);
  similarCasesService.fetchSimilarCases(second);
  similarCasesService.fetchSimilarCases(first);
  await settled();
  expect([found(first)?.length, found(second)?.length]).toEqual([3, 3]);
  expect(await backend.requests()).toHaveLength(2);

  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  const before = found(first);
  await backend.disturb({ path: '/search/*', status: 500, times: 1 });
  similarCasesService.fetchSimilarCases(first);
  await settled();
  expect(found(first)).toBe(before);
  similarCasesService.fetchSimilarCases({ ...first, priceCash: 1.5 * (first.priceCash ?? 0) });
  expect(found(first)).toBe(before);
  await settled();
  expect(found(first)).toHaveLength(3);
  expect(found(first)).not.toEqual(before);
  later.mockRestore();

  const third = { ...first, caseID: 'third', priceCash: (first.priceCash ?? 0) + 5 };
  await backend.disturb({ path: '/search/*', status: 500, times: 1 });
  similarCasesService.fetchSimilarCases(third);
  await settled();
  expect(found(third)).toEqual([]);
  similarCasesService.fetchSimilarCases(third);
  await settled();
  expect(found(third)).toHaveLength(3);

  const nowhere = { ...first, caseID: 'nowhere', coordinates: undefined, address: undefined };
  similarCasesService.fetchSimilarCases(nowhere);
  expect(found(nowhere)).toEqual([]);
});

function found({ caseID }: CaseModel) {
  return similarCasesStore.getEntity(caseID)?.similar;
}
