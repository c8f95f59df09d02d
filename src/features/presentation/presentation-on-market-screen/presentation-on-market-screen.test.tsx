import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { of, Subject, throwError } from 'rxjs';
import { CaseDistinction } from '@/api-client/enums';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { addressesStore } from '@/data-access/addresses/addresses-store';
import { casesService } from '@/data-access/cases/cases-service';
import { casesStore } from '@/data-access/cases/cases-store';
import { interactionsService } from '@/data-access/interactions/interactions-service';
import { publicValuationStore } from '@/data-access/public-valuation/public-valuation-store';
import { favoritesStore } from '@/data-access/user/favorites-store';
import { type AddressModel, createAddress } from '@/domain/domain-addresses/create-address';
import { type CaseModel, createCase } from '@/domain/domain-cases/create-case';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { writeLocalStorage } from '@/foundation/mobile-utils/local-storage';
import { presentationService } from '@/foundation/presentation-variant';
import type { RootRoutes } from '@/foundation/routes';
import { installBackButton } from '@/platform/back-button/back-button';
import { installForeground } from '@/platform/foreground/foreground';
import { HttpError } from '@/platform/http/http-error';
import { links } from '@/platform/links/links';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { addEntities, reset, setActiveId, setProp } from '@/state/entity-store';
import { SheetHost } from '@/ui/hosts/sheet-host/sheet-host';
import { RentalPresentationPage } from '../rental-presentation-page/rental-presentation-page';
import { PresentationOnMarketScreen } from './presentation-on-market-screen';

const Stack = createStackNavigator<Pick<RootRoutes, 'welcome' | 'address' | 'PresentationRentalAddress'>>();

const [home, homeAddress] = createHome('home', 'Skolevej', 2_500_000);
const [other, otherAddress] = createHome('other', 'Havnegade', 4_000_000);

jest.useFakeTimers();
for (const method of ['log', 'debug'] as const) jest.spyOn(console, method).mockImplementation();
jest.spyOn(interactionsService, 'register').mockImplementation();
const toggleCase = jest.spyOn(mobileFavoritesService, 'toggleCase').mockImplementation();

beforeEach(async () => {
  jest.clearAllMocks();
  publicValuationStore.update(reset());
  favoritesStore.update(reset());
  casesStore.update(reset(), addEntities([home, other]));
  addressesStore.update(reset());
  addressesService.hydrate([homeAddress, otherAddress]);
  await writeLocalStorage('has-shown-save-property-prompt', true);
});

it('shows what a list knew of a home until its own record has come', async () => {
  const answer$ = new Subject<CaseModel>();
  jest.spyOn(casesService, 'fetchById').mockReturnValue(answer$);
  casesStore.update(reset());
  mobileSearchStore.update(
    setProp('listResults', { on_market: [{ ...home, descriptionTitle: 'Fra listen' }] }),
  );
  await open('home');
  expect(screen.getAllByText('2.500.000 kr.')[0]).toBeOnTheScreen();
  expect(screen.getByText('Fra listen')).toBeOnTheScreen();

  act(() => answer$.next({ ...home, descriptionTitle: 'Fra boligen selv' }));
  expect(screen.getByText('Fra boligen selv')).toBeOnTheScreen();
});

it('tells that a home is gone, and leads back', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(casesService, 'fetchById').mockReturnValueOnce(throwError(() => failure(404)));
  await open('gone');
  expect(screen.getByText('Hov, du kom for sent.')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Luk' }));
  expect(navigationRef.getCurrentRoute()?.name).toBe('welcome');
});

it('tells whoever comes back to the app that the home on screen has gone meanwhile', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const onReturn = jest.fn((_listener: () => void) => () => {});
  installForeground({ onReturn });
  await open('home');
  expect(screen.getAllByText('2.500.000 kr.')[0]).toBeOnTheScreen();

  jest.spyOn(casesService, 'fetchById').mockReturnValueOnce(throwError(() => failure(404)));
  await act(async () => {
    for (const [comeBack] of onReturn.mock.calls) comeBack();
  });
  expect(screen.getByText('Hov, du kom for sent.')).toBeOnTheScreen();
});

it('does not take a home for gone when its record fails to come', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(casesService, 'fetchById').mockReturnValueOnce(throwError(() => failure(500)));
  await open('lost');
  jest.spyOn(casesService, 'fetchById').mockReturnValueOnce(of({ ...home, caseID: 'lost' }));
  fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' }));
  expect(screen.getAllByText('2.500.000 kr.')[0]).toBeOnTheScreen();
});

it('hands a home for rent on to the page of rentals, whose way back is the same', async () => {
  casesStore.update(addEntities({ ...home, caseID: 'let', distinction: CaseDistinction.Rental }));
  await open('let');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'PresentationRentalAddress',
    params: { caseID: 'let' },
  });
  act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('welcome');
  // One visit, though two pages have opened.
  expect(interactionsService.register).toHaveBeenCalledTimes(1);
});

it('never shows the valuation of another home', async () => {
  const valued = (addressID: string, amount: number) => ({
    addressID,
    missingValuation: false,
    valuationData: { preliminaryPropertyValuation2022: amount },
  });
  publicValuationStore.update(addEntities(valued('other', 3_333_000)), setActiveId('other'));
  await open('home');
  expect(screen.queryByText('3.333.000 kr.')).toBeNull();

  act(() => publicValuationStore.update(addEntities(valued('home', 2_222_000))));
  expect(screen.getByText('2.222.000 kr.')).toBeOnTheScreen();
});

it.each([
  ['Se flere detaljer', 'Fjernvarme'],
  ['Se detaljer', 'Dage hos Hus & Have Mette Lindgren'],
])('tells more on a press on "%s"', async (name, text) => {
  await open('home');
  expect(screen.queryByText(text)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name }));
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it('makes its home the active one again when the page above is left', async () => {
  const pageViews = jest.spyOn(trackingService, 'logPageGroup');
  await open('home');
  await act(async () => navigationRef.dispatch(StackActions.push('address', { caseID: 'other' })));
  expect([casesStore.value.activeId, addressesStore.value.activeId]).toEqual(['other', otherAddress.slug]);

  await act(async () => navigationRef.goBack());
  expect([casesStore.value.activeId, addressesStore.value.activeId]).toEqual(['home', homeAddress.slug]);
  expect(pageViews.mock.calls.map(([, params]) => params?.caseID)).toEqual(['home', 'other']);
});

it('counts a home of the highlighted ones as such until its page is left', async () => {
  const openURL = jest.spyOn(links, 'openURL');
  presentationService.setCaseVariant('highlighted');
  await open('home');
  fireEvent.press(screen.getByRole('button', { name: /^Gem / }));
  expect(toggleCase).toHaveBeenCalledWith(home, true);
  fireEvent.press(screen.getByRole('button', { name: 'Se hos mægler' }));
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(/viderestilling\/home\?is=\w+&h=1$/));

  fireEvent.press(screen.getByRole('button', { name: 'Tilbage' }));
  await open('home');
  fireEvent.press(screen.getByRole('link', { name: /Læs mere/ }));
  expect(openURL).toHaveBeenLastCalledWith(expect.stringMatching(/viderestilling\/home\?is=\w+$/));
});

describe('on the first page of a home that the device opens', () => {
  beforeEach(() => writeLocalStorage('has-shown-save-property-prompt', undefined));

  it('invites to follow the home, once', async () => {
    await open('home');
    fireEvent.press(screen.getByRole('button', { name: 'Gem boligen' }));
    expect(toggleCase).toHaveBeenCalledWith(home);
    expect(screen.queryByText('Følg boligen')).toBeNull();

    await act(async () => navigationRef.dispatch(StackActions.push('address', { caseID: 'other' })));
    expect(screen.queryByText('Følg boligen')).toBeNull();
  });

  it('waits for an answer when the back button is pressed', async () => {
    const onPress = jest.fn((_listener: () => boolean) => () => {});
    installBackButton({ onPress });
    await open('home');
    act(() => void onPress.mock.lastCall?.[0]());
    fireEvent.press(screen.getByRole('button', { name: 'Annuller' }));
    expect(screen.queryByText('Følg boligen')).toBeNull();
    expect(toggleCase).not.toHaveBeenCalled();
  });

  it('asks nothing about a home that is saved already, nor when it is removed', async () => {
    favoritesStore.update(setProp('addressIDs', ['home']));
    await open('home');
    expect(screen.queryByText('Følg boligen')).toBeNull();
    act(() => favoritesStore.update(setProp('addressIDs', [])));
    expect(screen.queryByText('Følg boligen')).toBeNull();
  });
});

function failure(status: number) {
  const request = { method: 'GET', url: '/cases/lost', sentAt: 0 };
  return new HttpError(`Status ${status}`, 'ERR_BAD_STATUS', request, { status, data: undefined });
}

async function open(caseID: string) {
  if (!navigationRef.isReady()) {
    render(
      <NavigationContainer ref={navigationRef}>
        <SheetHost>
          <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
            <Stack.Screen name="welcome">{() => null}</Stack.Screen>
            <Stack.Screen name="address" component={PresentationOnMarketScreen} />
            <Stack.Screen name="PresentationRentalAddress" component={RentalPresentationPage} />
          </Stack.Navigator>
        </SheetHost>
      </NavigationContainer>,
    );
  }
  await act(async () => navigationRef.dispatch(StackActions.push('address', { caseID })));
}

function createHome(id: string, roadName: string, priceCash: number): [CaseModel, AddressModel] {
  const address = {
    ...sampleAddresses.onMarket,
    addressID: id,
    slug: `vej-${id}`,
    roadName,
    cases: undefined,
  };
  return [
    createCase({ ...sampleCase, caseID: id, address, priceCash }),
    createAddress({ ...address, allowNewValuationInfo: true }),
  ];
}
