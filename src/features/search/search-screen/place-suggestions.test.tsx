import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { SearchFilters } from '@/domain/search/search-filters';
import { installReachability } from '@/platform/reachability/reachability';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { reset, setProp, setProps } from '@/state/entity-store';
import { ContentSearchTerm } from '../onboarding/content-search-term';
import { onboardingStore } from '../onboarding/onboarding-store';
import { PlaceSuggestions } from './place-suggestions';

jest.useFakeTimers();
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

beforeEach(() => onboardingStore.update(reset()));

it('searches a suggested place in the stead of the surroundings of a point, and leads to addresses', () => {
  mobileSearchService.setFilters({
    radius: { radius: 1000, centerPoint: { latitude: 55, longitude: 10 } },
  });
  mobileSearchStore.update(
    setProps({ query: 'oden' }),
    setProp('suggestions', {
      on_market: {
        municipalities: [{ name: 'Odense' }],
        addresses: [{ name: 'Odensevej 1', caseID: 'home' }],
      },
    }),
  );
  const onChoosePlace = jest.fn();
  const onChooseAddress = jest.fn();
  render(<PlaceSuggestions onChoosePlace={onChoosePlace} onChooseAddress={onChooseAddress} />);

  fireEvent.press(screen.getByRole('button', { name: /Odensevej 1/ }));
  expect(onChooseAddress).toHaveBeenCalledWith('PresentationOnMarketAddress', { caseID: 'home' });
  expect(onChoosePlace).not.toHaveBeenCalled();

  fireEvent.press(screen.getByRole('button', { name: /^Odense(?!vej)/ }));
  const { filters, query } = mobileSearchStore.value;
  expect(filters).toMatchObject({ municipalities: [{ name: 'Odense' }], radius: undefined });
  expect(query).toBe('');
  expect(onChoosePlace).toHaveBeenCalled();
});

it('tells why a road is left out beside a town, where only homes on others of its name are left', () => {
  const onSyrenvej = {
    roads: [{ name: 'Syrenvej', zipCode: 8600 }],
    addresses: [{ name: 'Syrenvej 1, 2800' }],
  };
  mobileSearchService.setFilters({ cities: [{ name: 'Silkeborg' }] });
  mobileSearchStore.update(
    setProps({
      query: 'syrenvej',
      lastSuggested: { text: 'syrenvej', scope: 'on_market', hasFailed: false },
    }),
    setProp('suggestions', { on_market: onSyrenvej }),
  );
  render(<PlaceSuggestions onChooseAddress={jest.fn()} />);
  expect(screen.getByRole('button', { name: /2800/ })).toBeOnTheScreen();
  expect(screen.getByText(/steder af samme slags/)).toBeOnTheScreen();

  act(() => mobileSearchService.setFilters({}));
  expect(screen.queryByText(/steder af samme slags/)).toBeNull();
});

it.each([
  ['the one of that name', 'ribe', ['Riberhus', 'Ribe']],
  ['the first one', 'rib', ['Ribe', 'Riberhus']],
  ['the first one that begins so', 'rib', ['Gammel Ribe', 'Ribe']],
])('takes %s of the suggestions for whoever types "%s" and sends it off or goes on', (_case, text, names) => {
  const sendOff = () => fireEvent(screen.getByDisplayValue(text), 'submitEditing');
  const goOn = () => act(() => onboardingStore.update(setProp('flow', { currentIndex: 2 })));
  for (const leaveText of [sendOff, goOn]) {
    mobileSearchService.setFilters({});
    mobileSearchStore.update(
      setProps({ query: text, lastSuggested: { text, scope: 'on_market', hasFailed: false } }),
      setProp('suggestions', { on_market: { cities: names.map((name) => ({ name })) } }),
    );
    const { unmount } = render(<ContentSearchTerm />);
    leaveText();
    expect(mobileSearchStore.value.filters.cities).toEqual([{ name: 'Ribe' }]);
    unmount();
  }
});

it('takes the first suggestion when it comes after the text was sent off, unless people type on', () => {
  mobileSearchService.setFilters({});
  mobileSearchStore.update(setProps({ query: 'rib' }), setProp('suggestions', {}));
  render(<ContentSearchTerm />);
  const suggest = (text: string, ...names: string[]) =>
    act(() =>
      mobileSearchStore.update(
        setProp('suggestions', { on_market: { cities: names.map((name) => ({ name })) } }),
        setProp('lastSuggested', { text, scope: 'on_market', hasFailed: false }),
      ),
    );
  fireEvent(screen.getByDisplayValue('rib'), 'submitEditing');
  act(() => mobileSearchStore.update(setProps({ query: 'ribe' })));
  suggest('ribe', 'Ribe');
  expect(mobileSearchStore.value.filters.cities).toEqual([]);

  // Left over from the text before, though it fits.
  suggest('rib', 'Riberhus');
  fireEvent(screen.getByDisplayValue('ribe'), 'submitEditing');
  expect(mobileSearchStore.value.filters.cities).toEqual([]);
  suggest('ribe', 'Ribe');
  expect(mobileSearchStore.value.filters.cities).toEqual([{ name: 'Ribe' }]);
});

it.each<[string, Partial<SearchFilters>]>([
  ['aalborg ', { municipalities: [{ name: 'Aalborg' }] }],
  ['Vesterbro', { places: [{ name: 'Vesterbro' }], municipalities: [{ name: 'København' }] }],
])('shows the homes of a place that is chosen already to whoever types "%s" once more', (query, chosen) => {
  mobileSearchService.setFilters(chosen);
  mobileSearchStore.update(
    setProps({
      query,
      lastSuggested: { text: query, scope: 'on_market', hasFailed: false },
      suggestions: {
        on_market: { addresses: [{ name: `${query.trim()}gade 1, 2100 København Ø`, caseID: 'home' }] },
      },
    }),
  );
  const sendOff = createRef<() => void>();
  const onChoosePlace = jest.fn();
  const onChooseAddress = jest.fn();
  render(<PlaceSuggestions ref={sendOff} onChoosePlace={onChoosePlace} onChooseAddress={onChooseAddress} />);
  act(() => sendOff.current?.());
  expect(onChoosePlace).toHaveBeenCalledTimes(1);
  expect(onChooseAddress).not.toHaveBeenCalled();
  expect(mobileSearchStore.value.query).toBe('');
});

it('asks again by itself once there is a connection', () => {
  const listeners = new Set<() => void>();
  installReachability({
    onReturn: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  });
  mobileSearchStore.update(setProps({ query: 'ribe' }));
  render(<PlaceSuggestions />);
  expect(listeners.size).toBe(0);
  const failed = { text: 'ribe', scope: 'on_market', hasFailed: true } as const;
  act(() => mobileSearchStore.update(setProp('lastSuggested', failed)));
  act(() => {
    for (const listener of listeners) listener();
  });
  expect(mobileSearchStore.value.lastSuggested.hasFailed).toBe(false);
  expect(listeners.size).toBe(0);
});
