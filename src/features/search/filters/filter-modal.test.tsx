import { NavigationContainer, StackActions, useIsFocused } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { of } from 'rxjs';
import type { MobileSearchScope, SearchFilters } from '@/domain/search/search-filters';
import { defaultYearSoldFrom } from '@/domain/shared-constants/filter-bounds';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchState } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { reset, setProps } from '@/state/entity-store';
import { IsOnScreen } from '@/ui/hosts/is-on-screen';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { FilterModal } from './filter-modal';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.useFakeTimers();
// Searches end at once; the tests put the results into the store.
for (const search of [
  'searchListCases',
  'searchListAddresses',
  'searchListRentals',
  'searchPreviewCases',
] as const) {
  jest.spyOn(mobileSearchService, search).mockReturnValue(of(true));
}

beforeEach(() => mobileSearchStore.update(reset()));

const Stack = createStackNavigator();
const FOR_ALL = ['Boligtype', 'Pris', 'Boligstørrelse', 'Antal værelser'];

it.each<[MobileSearchScope, string[]]>([
  ['preview', FOR_ALL],
  ['sold', [...FOR_ALL, 'Periode']],
])('offers for "%s" %j', (scope, titles) => {
  open({ scope });
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(['Filtre', ...titles]);
});

it('offers for homes that come soon also what narrows them since the search for sale', () => {
  open({ scope: 'preview', lotAreaMin: 1200, balcony: true });
  const titles = () => screen.getAllByRole('heading').map(({ props }) => props.children);
  expect(titles()).toEqual(['Filtre', ...FOR_ALL, 'Grundareal']);
  act(() => mobileSearchService.updateFilters({ lotAreaMin: undefined }));
  expect(titles()).toContain('Grundareal');
});

it.each<[MobileSearchScope, Record<string, keyof SearchFilters>]>([
  [
    'on_market',
    {
      Pris: 'priceMax',
      Boligstørrelse: 'areaMax',
      'Antal værelser': 'numberOfRoomsMax',
      Grundareal: 'lotAreaMax',
      Byggeår: 'yearBuiltTo',
      'Dage til salg': 'timeOnMarketMax',
      Etage: 'floorMax',
      Plan: 'levelsMax',
    },
  ],
  ['rent', { Husleje: 'rentMax', Depositum: 'depositMax' }],
])('changes with each slider of "%s" what its name says', (scope, names) => {
  open({ scope });
  for (const [name, changed] of Object.entries(names)) {
    const before = filters();
    fireEvent(screen.getByRole('slider', { name: `${name} til` }), 'accessibilityAction', {
      nativeEvent: { actionName: 'decrement' },
    });
    const after = filters();
    const fields = Object.keys(after) as (keyof SearchFilters)[];
    expect([name, ...fields.filter((field) => after[field] !== before[field])]).toEqual([name, changed]);
  }
});

it('counts each choice at once, and keeps labels in the order in which they were chosen', () => {
  open();
  for (const name of ['Energimærke C', 'Energimærke A', 'Altan']) press('checkbox', name);
  expect(filters()).toMatchObject({ energyLabels: ['C', 'A'], balcony: true });
  press('checkbox', 'Energimærke C');
  press('checkbox', 'Altan');
  expect(filters()).toMatchObject({ energyLabels: ['A'], balcony: undefined });
});

it('resets everything but the places, also what is still being typed', () => {
  open({ municipalities: [{ name: 'Aarhus' }], numberOfRoomsMin: 3 });
  const [price] = screen.getAllByDisplayValue('0');
  if (price) fireEvent.changeText(price, '1500000');
  press('button', 'Nulstil filtre');
  expect(screen.queryByDisplayValue('1.500.000')).toBeNull();
  expect(filters()).toMatchObject({ municipalities: [{ name: 'Aarhus' }] });
  expect(filters().numberOfRoomsMin).toBeUndefined();
});

it('goes on with the map when its filters are reset, and that of sold homes with its own years', () => {
  open({ scope: 'sold', view: 'map', yearSoldFrom: 2010, yearSoldTo: 2012 });
  press('button', 'Nulstil filtre');
  expect(filters()).toMatchObject({ view: 'map', yearSoldFrom: defaultYearSoldFrom });
});

it('searches between the ends of a range while they are typed one after the other, and keeps both', () => {
  open({ priceMax: 2_000_000 });
  type('Pris fra', '3000000');
  expect(filters()).toMatchObject({ priceMin: 2_000_000, priceMax: 3_000_000 });
  type('Pris til', '5000000');
  expect(filters()).toMatchObject({ priceMin: 3_000_000, priceMax: 5_000_000 });
});

it('keeps the ends of a saved search from beyond the range until they are changed', () => {
  open({ priceMax: 40_000_000, floorMax: 12 });
  expect(screen.getByRole('slider', { name: 'Pris til' })).toHaveAccessibilityValue({
    now: 25_000_000,
    text: '40.000.000 kr.',
  });
  fireEvent(field('Pris til'), 'blur');
  type('Pris fra', '3000000');
  expect(filters()).toMatchObject({ priceMin: 3_000_000, priceMax: 40_000_000 });
  const floor = screen.getByRole('slider', { name: 'Etage til' });
  for (const [actionName, floorMax] of [
    ['increment', 12],
    ['decrement', 5],
  ] as const) {
    fireEvent(floor, 'accessibilityAction', { nativeEvent: { actionName } });
    expect(filters()).toMatchObject({ floorMax });
  }
});

it('tells a search that finds nothing from one that runs and one that has failed', () => {
  open();
  const loading = { ...mobileSearchStore.value.loading, results: false };
  change({ loading, listTotalHits: { on_market: 0 } });
  expect(screen.getByText('Ingen boliger passer til dine valg')).toBeOnTheScreen();
  // The map shows a field, and no other choice would put a home there.
  const { filters: chosen } = mobileSearchStore.value;
  change({ filters: { ...chosen, view: 'map' }, mapTotalHits: { on_market: 0 } });
  change({ isMapPartial: true });
  expect(screen.getByText(/^Ingen boliger her\. Zoom ud/)).toBeOnTheScreen();
  change({ filters: chosen });
  change({ loading: { ...loading, results: true } });
  expect(screen.queryByText('Ingen boliger passer til dine valg')).toBeNull();
  expect(screen.getByRole('button', { name: 'Vis 0 resultater', busy: true })).toBeOnTheScreen();
  change({ loading, hasSearchFailed: true });
  const searchAgain = jest.spyOn(mobileSearchService, 'searchAgain');
  press('button', 'Prøv igen');
  expect(searchAgain).toHaveBeenCalled();
  change({ hasSearchFailed: false, listTotalHits: { on_market: 1200 } });
  press('button', 'Vis 1.200 resultater');
  act(() => jest.runOnlyPendingTimers());
  expect(screen.queryByText('Filtre')).toBeNull();
});

it('opens once, also when the same screen lies further down', () => {
  open();
  act(() => navigationRef.dispatch(StackActions.push('Search')));
  act(() => jest.runOnlyPendingTimers());
  expect(screen.getAllByText('Filtre')).toHaveLength(1);
});

function open(changes: Partial<SearchFilters> = {}) {
  mobileSearchService.setFilters(changes);
  mobileSearchService.updateUI({ showFilters: true, filtersOpener: 'other' });
  render(
    <NavigationContainer ref={navigationRef}>
      <SheetHost>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Search" component={Filters} />
          <Stack.Screen name="SearchResults" component={Filters} />
        </Stack.Navigator>
      </SheetHost>
    </NavigationContainer>,
  );
  act(() => jest.runOnlyPendingTimers());
}

function Filters() {
  return (
    <IsOnScreen value={useIsFocused()}>
      <FilterModal opener="other" />
      <FilterModal opener="search" />
    </IsOnScreen>
  );
}

function filters() {
  return mobileSearchStore.value.filters;
}

function change(changes: Partial<MobileSearchState>) {
  act(() => mobileSearchStore.update(setProps(changes)));
}

/** The thumb of the slider has the same name, and stands before it. */
function field(name: string) {
  return screen.getAllByLabelText(name)[1] as ReactTestInstance;
}

function type(name: string, text: string) {
  fireEvent.changeText(field(name), text);
  fireEvent(field(name), 'blur');
}

function press(role: 'button' | 'checkbox', name: string) {
  fireEvent.press(screen.getByRole(role, { name }));
}
