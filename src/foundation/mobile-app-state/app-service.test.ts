import { appService } from './app-service';

it('begins a new search at every arrival at the start of the search, and nowhere else', () => {
  const steps: string[] = [];
  appService.setSearchServices({
    userSearchesService: { clearActiveSearch: () => steps.push('leave the recent search') },
    mobileSearchService: {
      resetFilters: (...given: unknown[]) => steps.push(`first filters${given}`),
      resetMapDraw: () => steps.push('no drawing'),
      updateQuery: (text) => steps.push(`text "${text}"`),
    },
  });
  const reset = ['leave the recent search', 'first filters', 'no drawing', 'text ""'];

  appService.setCurrentScreen('SearchIndex');
  appService.setCurrentScreen('SearchResults');
  appService.setCurrentScreen(undefined);
  expect(steps).toEqual(reset);

  appService.setCurrentScreen('SearchIndex');
  expect(steps).toEqual([...reset, ...reset]);
});
