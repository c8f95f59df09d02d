import { firstValueFrom, Subject } from 'rxjs';
import { startForTests } from '../../../../sample-backend/start-for-tests';
import { distinctSearchParams } from './distinct-search-params';
import { searchCases } from './logged-searches';
import { searchLocations } from './search-locations';

it('gives null for a failed search, and tells why', async () => {
  const backend = await startForTests();
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  await backend.disturb({ path: '/search/cases', times: 1, status: 500 });
  expect(await firstValueFrom(searchCases({}, 'No homes:'))).toBeNull();
  expect(warn).toHaveBeenCalledWith('No homes:', expect.any(Error));
  await backend.close();
});

it('lets only new search parameters pass', () => {
  const passed: number[] = [];
  const filters$ = new Subject<{ moment: number; cities: string[] }>();
  filters$.pipe(distinctSearchParams(({ cities }) => cities)).subscribe(({ moment }) => passed.push(moment));
  filters$.next({ moment: 1, cities: ['Odense'] });
  filters$.next({ moment: 2, cities: ['Odense'] });
  filters$.next({ moment: 3, cities: ['Vejle'] });
  expect(passed).toEqual([1, 3]);
});

it.each([
  ['ØBENH', ['Københavns Havn', 'Christianshavn']],
  ['odense', ['Odense']],
  ['', ['Københavns Havn', 'Christianshavn', 'Odense']],
])('finds the places that "%s" may mean', async (text, found) => {
  const places = ['Københavns Havn', 'Christianshavn', 'Odense'].map((locationName) => ({ locationName }));
  const kept = await firstValueFrom(searchLocations(text, places));
  expect(kept.map(({ locationName }) => locationName)).toEqual(found);
});
