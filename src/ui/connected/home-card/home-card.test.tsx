import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { presentationQuery, presentationService } from '@/foundation/presentation-variant';
import type { Routes } from '@/foundation/routes';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { reset, setProp } from '@/state/entity-store';
import { HomeCard } from './home-card';
import type { Home } from './open-home';

const Stack = createStackNavigator<Routes>();
const Nothing = () => null;

const address = sampleAddresses.offMarket;
const forSale = { ...sampleCase, caseID: 'sale', address } as const;
const forRent = { ...forSale, caseID: 'rent', distinction: 'rental' } as const;

jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
const register = jest.spyOn(interactionsService, 'register').mockReturnValue();
beforeEach(() => favoritesStore.update(reset()));

it.each<[string, Home, string, object, boolean]>([
  ['for sale', forSale, 'PresentationOnMarketAddress', { caseID: 'sale' }, true],
  ['for rent', forRent, 'PresentationRentalAddress', { caseID: 'rent' }, false],
  ['not on the market', address, 'PresentationSoldAddress', { addressID: address.addressID }, false],
  [
    'that comes soon',
    sampleCasePreview,
    'PresentationPreviewAddress',
    { previewID: sampleCasePreview.previewID },
    false,
  ],
])('opens the page of a home %s, and offers a loan only for one to buy', (_, home, name, params, hasLoan) => {
  show(home);
  expect(screen.queryAllByText('Beregn boliglån')).toHaveLength(hasLoan ? 1 : 0);
  fireEvent.press(screen.getByRole('link'));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name, params });
});

it.each<[string, Home, string]>([
  ['of a listed home', forSale, address.addressID],
  ['of an address', address, address.addressID],
  ['of a home that comes soon', sampleCasePreview, sampleCasePreview.previewID],
])('fills the heart %s once it is saved, and then asks before it removes it', (_, home, id) => {
  show(home);
  expect(screen.getByRole('button', { name: /^Gem / })).toBeOnTheScreen();
  act(() => favoritesStore.update(setProp('previewID' in home ? 'previewIDs' : 'addressIDs', [id])));
  fireEvent.press(screen.getByRole('button', { name: /^Fjern .* fra gemte$/ }));
  expect(JSON.stringify(mobileFavoritesQuery.getValue().toggled)).toContain(id);
});

it('counts apart what people do with highlighted homes', () => {
  const variants: unknown[] = [];
  const subscription = presentationQuery.caseVariant$.subscribe((variant) => variants.push(variant));
  show(forSale, 'highlighted');
  fireEvent.press(screen.getByRole('link'));
  act(() => navigationRef.goBack());
  fireEvent.press(screen.getByRole('button', { name: /^Gem / }));
  subscription.unsubscribe();
  expect(register).toHaveBeenCalledWith(
    expect.objectContaining({ caseID: 'sale', type: 'click_highlight_favorite' }),
  );
  expect(variants).toEqual([undefined, 'highlighted']);
});

it('does not count a home as highlighted because it was found on the page of one', () => {
  presentationService.setCaseVariant('highlighted');
  show(forSale);
  fireEvent.press(screen.getByRole('link'));
  const onVariant = jest.fn();
  presentationQuery.caseVariant$.subscribe(onVariant).unsubscribe();
  expect(onVariant.mock.calls).toEqual([[undefined]]);
});

function show(home: Home, variant?: 'highlighted') {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="SearchResults">{() => <HomeCard home={home} variant={variant} />}</Stack.Screen>
        <Stack.Screen name="Login" component={Nothing} />
        <Stack.Screen name="PresentationOnMarketAddress" component={Nothing} />
        <Stack.Screen name="PresentationRentalAddress" component={Nothing} />
        <Stack.Screen name="PresentationSoldAddress" component={Nothing} />
        <Stack.Screen name="PresentationPreviewAddress" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

it('has no heart for a home without an address, as there would be nothing to save', () => {
  show({ ...forSale, address: undefined });
  expect(screen.getByRole('link')).toBeOnTheScreen();
  expect(screen.queryByLabelText(/^Gem/, { includeHiddenElements: true })).toBeNull();
});
