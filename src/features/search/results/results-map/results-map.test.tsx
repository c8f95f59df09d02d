import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NEVER, of } from 'rxjs';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import { createAddress } from '@/domain/domain-addresses/create-address';
import type { PolygonFilter } from '@/domain/search/search-filters';
import { MAP_CONSTANTS } from '@/domain/shared-constants/map-constants';
import type { PinGroup } from '@/foundation/mobile-utils/group-pins';
import { mapBboxToRegion } from '@/foundation/mobile-utils/map-region';
import { installLocation, LocationError } from '@/platform/location/location';
import { MapCircle } from '@/platform/map/map-layers';
import { MapView } from '@/platform/map/map-view';
import type { MapHandle, Region } from '@/platform/map/map-view.types';
import { installPermissions } from '@/platform/permissions/permissions';
import { polygonToRegion, radiusToRegion } from '@/services/mobile-search/area-region';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import type { MobileSearchUI } from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import * as scopeDefaults from '@/services/mobile-search/scope-defaults';
import { reset, setProp, setProps } from '@/state/entity-store';
import { ResultsMap } from './results-maps';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const Stack = createStackNavigator();
const copenhagen = { latitude: 55.6761, longitude: 12.5683 };
const radius = { radius: 1000, centerPoint: copenhagen };
const corners = [
  [12, 55],
  [12.2, 55],
  [12.2, 55.1],
] as const;
const polygon = {
  features: corners.map((coordinates) => ({ geometry: { coordinates } })),
} as unknown as PolygonFilter;

jest.useFakeTimers();
jest.spyOn(console, 'warn').mockImplementation();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

beforeEach(() => {
  mobileSearchStore.update(reset());
  mobileSearchService.updateFilters({ view: 'map' });
});

it('frames a circle with a margin of 200 metres, and a drawing with one of a twentieth', () => {
  const { latitudeDelta, longitudeDelta } = radiusToRegion(radius);
  expect(latitudeDelta * 111_195).toBeCloseTo(2400, -1);
  expect(longitudeDelta * 111_195 * Math.cos((copenhagen.latitude * Math.PI) / 180)).toBeCloseTo(2400, -1);
  const region = polygonToRegion(polygon);
  expect(region.latitudeDelta).toBeCloseTo(0.105);
  expect(region.longitude).toBeCloseTo(12.1);
});

it.each([
  ['the drawing, before anything else', { radius, polygon }, polygonToRegion(polygon)],
  ['the circle', { radius }, radiusToRegion(radius)],
])('opens on %s', async (_, filters, region) => {
  mobileSearchStore.update(setProp('filters', (present) => ({ ...present, ...filters })));
  await show();
  const shown = mapBboxToRegion(mobileSearchStore.value.mapBbox);
  expect(shown.longitude).toBeCloseTo(region.longitude);
  expect(shown.latitude).toBeCloseTo(region.latitude);
});

it('shows how far a search around a place reaches', async () => {
  mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, radius })));
  await show();
  expect(screen.UNSAFE_getByType(MapCircle).props).toMatchObject({ center: copenhagen, radiusMeters: 1000 });
});

it('opens once it is known where the places lie, and does not wait for ever', async () => {
  mobileSearchService.addSearchTag({ municipalities: { groupName: 'kommune', itemName: 'Odense' } });
  await show();
  expect(screen.UNSAFE_queryByType(MapView)).toBeNull();
  await act(async () => jest.advanceTimersByTimeAsync(1500));
  expect(map()).toBeTruthy();
});

it('goes to a new search area, and otherwise stays where it was left', async () => {
  const { unmount } = await show();
  move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
  const left = mobileSearchStore.value.mapBbox;
  // In a narrow window, the list beside it leaves it no room.
  move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0 });
  expect(mobileSearchStore.value.mapBbox).toBe(left);
  unmount();
  expect(mobileSearchStore.value.ui.isMapReady).toBe(false);
  await show();
  expect(mobileSearchStore.value.mapBbox).toBe(left);

  const { filters } = mobileSearchStore.value;
  act(() => mobileSearchStore.update(setProp('area', { of: filters, box: [8, 54, 9, 55] })));
  await rest();
  expect(mapBboxToRegion(mobileSearchStore.value.mapBbox)).toMatchObject({ latitude: 54.5, longitude: 8.5 });
});

it('opens on the whole country where all homes of the list are elsewhere than it was left', async () => {
  const country = mobileSearchStore.value.mapBbox;
  for (const [lon, isThere] of [
    [copenhagen.longitude, true],
    [9, false],
  ] as const) {
    const { unmount } = await show();
    move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
    const left = mobileSearchStore.value.mapBbox;
    unmount();
    const home = { coordinates: { lat: copenhagen.latitude, lon } } as Case;
    mobileSearchStore.update(
      setProp('listResults', { on_market: [home] }),
      setProp('listTotalHits', { on_market: 1 }),
    );
    (await show()).unmount();
    expect(mobileSearchStore.value.mapBbox).toEqual(
      (isThere ? left : country).map((edge) => expect.closeTo(edge)),
    );
  }
});

it('opens on the area of the search, but beside a list where it was left for a look at other homes', async () => {
  const { filters } = mobileSearchStore.value;
  const area = { of: filters, box: [12, 55, 13, 56] as const };
  for (const isBesideList of [false, true]) {
    const hasList = jest.spyOn(scopeDefaults, 'hasMapBesideList').mockReturnValue(isBesideList);
    mobileSearchStore.update(setProp('area', { ...area, box: [...area.box] }));
    act(() =>
      mobileSearchService.updateMapBboxFromRegion({
        ...copenhagen,
        latitudeDelta: 0.1,
        longitudeDelta: 0.1,
      }),
    );
    const { unmount } = await show();
    const { longitude } = mapBboxToRegion(mobileSearchStore.value.mapBbox);
    expect(longitude).toBeCloseTo(isBesideList ? copenhagen.longitude : 12.5);
    unmount();
    hasList.mockRestore();
  }
});

it('shows the whole area again when the device has been turned', async () => {
  const { filters } = mobileSearchStore.value;
  mobileSearchStore.update(setProp('area', { of: filters, box: [10, 55, 13, 56] }));
  await show();
  const turn = async (width: number, height: number) => {
    fireEvent(map(), 'layout', { nativeEvent: { layout: { width, height } } });
    await act(async () => jest.advanceTimersByTimeAsync(1000));
  };
  await turn(900, 600);
  const handle: MapHandle = map().props.ref.current;
  jest.spyOn(handle, 'getMapBoundaries').mockResolvedValue({
    northEast: { latitude: 57, longitude: 12 },
    southWest: { latitude: 54, longitude: 11 },
  });
  const go = jest.spyOn(handle, 'animateToRegion');
  await turn(600, 900);
  expect(go.mock.lastCall?.[0]).toMatchObject({ latitude: 55.5, longitude: 11.5 });
});

it('goes to the whole country for a new search without places, and for no other change', async () => {
  await show();
  move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
  const left = mobileSearchStore.value.mapBbox;
  act(() => mobileSearchService.resetFilters('on_market', { view: 'map' }));
  await rest();
  expect(mobileSearchStore.value.mapBbox).toBe(left);

  act(() => mobileSearchService.setFilters({ priceMax: 2_000_000, view: 'map' }));
  await rest();
  const [longitude, latitude] = MAP_CONSTANTS.DEFAULT_BOUNDING_BOX;
  expect(await map().props.ref.current.getMapBoundaries()).toMatchObject({
    southWest: { latitude: expect.closeTo(latitude), longitude: expect.closeTo(longitude) },
  });
});

it('does not search in more than the country', async () => {
  await show();
  const { mapBbox } = mobileSearchStore.value;
  move({ ...copenhagen, latitudeDelta: 30.5, longitudeDelta: 1 });
  expect(mobileSearchStore.value.mapBbox).toBe(mapBbox);
  move({ ...copenhagen, latitudeDelta: 30, longitudeDelta: 30 });
  expect(mobileSearchStore.value.mapBbox).not.toBe(mapBbox);
});

it('says that there are no homes once the search for what is seen has found none', async () => {
  await show();
  const findNone = () => {
    const { filters, mapBbox } = mobileSearchStore.value;
    act(() => mobileSearchStore.update(setProps({ answered: { map: { filters, box: mapBbox } } })));
  };
  expect(screen.queryByText(/^Ingen boliger/)).toBeNull();
  findNone();
  expect(screen.getByText(/^Ingen boliger i søgningen/)).toBeOnTheScreen();
  move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
  expect(screen.queryByText(/^Ingen boliger/)).toBeNull();
  findNone();
  expect(screen.getByText(/^Ingen boliger her. Zoom ud/)).toBeOnTheScreen();

  move({ ...copenhagen, longitude: 30, latitudeDelta: 0.1, longitudeDelta: 0.1 });
  findNone();
  fireEvent.press(screen.getByText('Vis hele Danmark'));
  expect(mobileSearchStore.value.mapBbox).toBe(MAP_CONSTANTS.DEFAULT_BOUNDING_BOX);
  await rest();

  // People forget that they look for homes elsewhere.
  act(() => mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, polygon }))));
  await rest();
  move({ ...copenhagen, latitudeDelta: 0.1, longitudeDelta: 0.1 });
  findNone();
  expect(screen.getByText(/^Ingen boliger her. Du søger i et andet område/)).toBeOnTheScreen();
  const go = jest.spyOn(map().props.ref.current as MapHandle, 'animateToRegion');
  fireEvent.press(screen.getByText('Vis området'));
  await rest();
  expect(go).toHaveBeenCalledTimes(1);
});

it('tells in which years none was sold, as the map brings its own where the list has them all', async () => {
  await show();
  act(() => mobileSearchService.resetFilters('sold'));
  act(() => mobileSearchService.updateFilters({ view: 'map' }));
  const { filters, mapBbox: box } = mobileSearchStore.value;
  act(() =>
    mobileSearchStore.update(setProps({ mapTotalHits: { sold: 0 }, answered: { map: { filters, box } } })),
  );
  expect(screen.getByText(/Kortet viser dem, der er solgt \d{4} - /)).toBeOnTheScreen();
});

it('goes nearer to pressed homes that have no pins yet, unless the touch had another purpose', async () => {
  await show();
  const press = async () => {
    touch();
    await act(() => map().props.onPress({ coordinate: copenhagen }));
    return mobileSearchStore.value.mapBbox;
  };
  const country = mobileSearchStore.value.mapBbox;
  expect(await press()).toBe(country);

  act(() => mobileSearchStore.update(setProp('mapTotalHits', { on_market: 9000 })));
  act(() => mobileSearchService.updateUI({ isMapMenuOpen: true }));
  expect(await press()).toBe(country);
  expect(mobileSearchStore.value.ui.isMapMenuOpen).toBe(false);

  const near = mapBboxToRegion(await press());
  expect(near).toMatchObject({ latitude: expect.closeTo(55.6761), longitude: expect.closeTo(12.5683) });
  expect(near.latitudeDelta).toBeCloseTo(mapBboxToRegion(country).latitudeDelta / 4);
});

it('goes to a pressed pin and shows its homes until the map is touched, and back after a press', async () => {
  jest.spyOn(mobileSearchService, 'fetchMapPinsDetails').mockReturnValue(NEVER);
  await show({ mapResultsView: 'pins' });
  const left = mobileSearchStore.value.mapBbox;
  pressPinOf(['a', 'b', 'c']);
  expect(mobileSearchStore.value.selectedMapPinIds).toEqual(['a', 'b', 'c']);
  await rest();
  expect(mapBboxToRegion(mobileSearchStore.value.mapBbox)).toMatchObject({ latitude: 55.5, longitude: 12.5 });
  expect(screen.getByLabelText('Valgte boliger')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Kortmenu' })).toBeNull();

  // Some people press everything twice.
  touch();
  expect(screen.getByLabelText('Valgte boliger')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTimeAsync(1000));
  touch();
  expect(screen.queryByLabelText('Valgte boliger')).toBeNull();
  expect(screen.getByRole('button', { name: 'Kortmenu' })).toBeOnTheScreen();
  expect(mobileSearchStore.value.mapBbox).not.toEqual(left);
  await act(() => map().props.onPress({ coordinate: copenhagen }));
  await act(async () => jest.advanceTimersByTimeAsync(1000));
  expect(mobileSearchStore.value.mapBbox.map((edge) => edge.toFixed(5))).toEqual(
    left.map((edge) => edge.toFixed(5)),
  );
});

it.each([
  ['another filter closes', () => mobileSearchService.updateFilters({ priceMax: 2_000_000 })],
  ['the sheet of filters closes', () => mobileSearchService.updateUI({ showFilters: true })],
])(
  'leaves the list beside it alone while people look at a pin, and goes back when %s that',
  async (_, close) => {
    const hasList = jest.spyOn(scopeDefaults, 'hasMapBesideList').mockReturnValue(true);
    jest.spyOn(mobileSearchService, 'fetchMapPinsDetails').mockReturnValue(NEVER);
    await show({ mapResultsView: 'pins' });
    const left = mobileSearchStore.value.mapBbox;
    pressPinOf(['a', 'b']);
    await act(async () => jest.advanceTimersByTimeAsync(2000));
    expect(mobileSearchStore.value.mapBbox).toBe(left);
    act(close);
    await act(async () => jest.advanceTimersByTimeAsync(2000));
    const { latitude, latitudeDelta } = mapBboxToRegion(left);
    const there = mapBboxToRegion(mobileSearchStore.value.mapBbox);
    expect(there.latitude).toBeCloseTo(latitude);
    expect(there.latitudeDelta).toBeCloseTo(latitudeDelta);
    hasList.mockRestore();
  },
);

it('goes from a pin to the area of a new search, though phones take a moment to tell what their map shows', async () => {
  jest.spyOn(mobileSearchService, 'fetchMapPinsDetails').mockReturnValue(NEVER);
  await show({ mapResultsView: 'pins' });
  pressPinOf(['a', 'b']);
  await act(async () => jest.advanceTimersByTimeAsync(2000));

  const handle: MapHandle = map().props.ref.current;
  const look = handle.getMapBoundaries;
  jest.spyOn(handle, 'getMapBoundaries').mockImplementation(async () => {
    const seen = await look();
    await new Promise((resolve) => setTimeout(resolve, 20));
    return seen;
  });
  act(() => mobileSearchService.setFilters({ polygon, view: 'map' }));
  await act(async () => jest.advanceTimersByTimeAsync(2000));
  const { longitude } = mapBboxToRegion(mobileSearchStore.value.mapBbox);
  expect(longitude).toBeCloseTo(polygonToRegion(polygon).longitude);
});

it('tells of a home at the pin that did not come, and asks for all of them again', async () => {
  const fetchDetails = jest.spyOn(mobileSearchService, 'fetchMapPinsDetails').mockReturnValue(of(true));
  mobileSearchService.updateFilters({ scope: 'sold', view: 'map' });
  await show();
  act(() => {
    mobileSearchService.updateSelectedMapPinIds(['a', 'b']);
    const home = createAddress({ addressID: 'a', roadName: 'Algade' } as Address);
    mobileSearchStore.update(setProp('selectedMapPins', [{ ...home, id: 'a' }, { id: 'b' }]));
  });
  expect(screen.getByRole('link', { name: /Algade/ })).toBeOnTheScreen();
  expect(screen.getByText('1 af boligerne kunne ikke hentes.')).toBeOnTheScreen();
  fetchDetails.mockClear();
  fireEvent.press(screen.getByText('Prøv igen'));
  expect(fetchDetails.mock.calls.map(([ids]) => ids)).toEqual([['a', 'b']]);
});

it('draws with the finger that otherwise moves the map, and takes the drawing away again', async () => {
  await show();
  fireEvent.press(screen.getByRole('button', { name: 'Kortmenu' }));
  fireEvent.press(screen.getByRole('button', { name: 'Tegn' }));
  fireEvent.press(screen.getByRole('button', { name: 'Forstået' }));
  // Some people press everything twice.
  touch();
  act(() => map().props.onTouchEnd());
  expect(map().props.scrollEnabled).toBe(false);
  const draw = () => {
    for (const [longitude, latitude] of corners) {
      act(() => map().props.onPanDrag({ coordinate: { latitude, longitude } }));
    }
  };
  touch();
  draw();
  // By now it's two fingers that zoom.
  touch({ isPinch: true });
  draw();
  act(() => map().props.onTouchEnd());
  expect(mobileSearchStore.value).toMatchObject({ drawCoordinates: [], ui: { isMapDrawing: true } });

  touch();
  draw();
  act(() => map().props.onTouchEnd());
  expect(mobileSearchStore.value.filters.polygon?.features).toHaveLength(4);
  expect(mobileSearchStore.value.drawCoordinates).toEqual([]);
  expect(map().props).toMatchObject({ scrollEnabled: true, onPanDrag: undefined });

  fireEvent.press(screen.getByRole('button', { name: 'Slet' }));
  expect(mobileSearchStore.value.filters.polygon).toBeUndefined();
  expect(screen.getByRole('button', { name: 'Kortmenu' })).toBeOnTheScreen();
});

it('leads out of a drawing, back to the area of before and the part of the map that was in sight', async () => {
  mobileSearchStore.update(setProp('filters', (filters) => ({ ...filters, polygon })));
  await show();
  move({ latitude: 55.02, longitude: 12.15, latitudeDelta: 0.01, longitudeDelta: 0.01 });
  act(() => mobileSearchService.startMapDraw());
  await rest();
  fireEvent.press(screen.getByRole('button', { name: 'Annuller' }));
  await rest();
  expect(mobileSearchStore.value).toMatchObject({ filters: { polygon }, ui: { isMapDrawing: false } });
  expect(map().props.scrollEnabled).toBe(true);
  expect(mapBboxToRegion(mobileSearchStore.value.mapBbox).longitude).toBeCloseTo(12.15);
});

it('waits for no drawing once the map was left', async () => {
  const { unmount } = await show({ isMapMenuOpen: true });
  fireEvent.press(screen.getByRole('button', { name: 'Tegn' }));
  unmount();
  expect(mobileSearchStore.value.ui.isMapDrawing).toBe(false);
});

describe('"Tæt på"', () => {
  it.each([
    ['searches around the position', 'granted', copenhagen, radius],
    ['leaves the search alone when it may not know the position', 'denied', copenhagen, undefined],
    ['leaves the search alone when there is no position', 'granted', undefined, undefined],
  ] as const)('%s', async (_, status, position, found) => {
    installPermissions({ check: async () => status, request: async () => status });
    installLocation({
      getCurrentPosition: async () => {
        if (!position) throw new LocationError(3, 'Too late');
        return position;
      },
    });
    const chosen = { priceMax: 2500000, addressTypes: ['villa' as const] };
    mobileSearchService.updateFilters(chosen);
    await show({ isMapMenuOpen: true });
    fireEvent.press(screen.getByRole('button', { name: 'Tæt på' }));
    expect(mobileSearchStore.value.loading.userCoordinates).toBe(true);
    await rest();
    const { filters, loading } = mobileSearchStore.value;
    expect(loading.userCoordinates).toBe(false);
    expect(filters).toMatchObject({ ...chosen, view: 'map' });
    expect(filters.radius).toEqual(found);
  });

  it('finds homes for sale for those who looked at homes that come soon, which are on no map', async () => {
    installPermissions({ check: async () => 'granted', request: async () => 'granted' });
    installLocation({ getCurrentPosition: async () => copenhagen });
    mobileSearchService.updateFilters({ scope: 'preview' });
    await show({ isMapMenuOpen: true });
    fireEvent.press(screen.getByRole('button', { name: 'Tæt på' }));
    await rest();
    expect(mobileSearchStore.value.filters).toMatchObject({ scope: 'on_market', view: 'map', radius });
  });

  it('leaves a place alone that was chosen while the position was on its way, and a drawing', async () => {
    installPermissions({ check: async () => 'granted', request: async () => 'granted' });
    let answer = (_: typeof copenhagen) => {};
    installLocation({
      getCurrentPosition: () =>
        new Promise((resolve) => {
          answer = resolve;
        }),
    });
    await show({ isMapMenuOpen: true });
    fireEvent.press(screen.getByRole('button', { name: 'Tæt på' }));
    await rest();
    fireEvent.press(screen.getByRole('button', { name: 'Tegn' }));
    answer(copenhagen);
    await rest();
    expect(mobileSearchStore.value.filters.radius).toBeUndefined();
    fireEvent.press(screen.getByRole('button', { name: 'Annuller' }));

    act(() => mobileSearchService.updateUI({ isMapMenuOpen: true }));
    fireEvent.press(screen.getByRole('button', { name: 'Tæt på' }));
    await rest();
    act(() =>
      mobileSearchService.addSearchTag({ municipalities: { groupName: 'kommune', itemName: 'Odense' } }),
    );
    answer(copenhagen);
    await rest();
    expect(mobileSearchStore.value.filters.municipalities).toEqual([{ name: 'Odense' }]);
  });
});

async function show(ui: Partial<MobileSearchUI> = {}) {
  mobileSearchService.updateUI(ui);
  const shown = render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="SearchResults" component={ResultsMap} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await rest();
  return shown;
}

function map() {
  return screen.UNSAFE_getByType(MapView);
}

/** Several homes at one place. */
function pressPinOf(ids: readonly string[]) {
  const group = ids.map((id) => ({ id, coordinates: { lat: 55.5, lon: 12.5 } })) as unknown as PinGroup;
  act(() => mobileSearchStore.update(setProps({ mapResults: { on_market: [group] } })));
  fireEvent.press(screen.getByRole('button', { name: `${ids.length}\u00a0boliger` }));
}

function touch({ isPinch = false } = {}) {
  act(() => map().props.onTouchStart({ isPinch }));
}

function move(region: Region) {
  act(() => map().props.onRegionChangeComplete(region));
}

/** The map and the device answer after a moment. */
async function rest() {
  await act(async () => jest.advanceTimersByTimeAsync(10));
}
