import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { View, type ViewInstance } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import type { Address } from '@/api-client/records/address';
import type { Case } from '@/api-client/records/case';
import type { CasePreview } from '@/api-client/records/case-preview';
import type { Institution } from '@/api-client/records/institution';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsSessionService } from '@/data-access/promotions/promotions-session-service';
import { caseRealtor } from '@/domain/samples/sample-realtor';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { RootRoutes } from '@/foundation/routes';
import { installShare } from '@/platform/share/share';
import { settings } from '@/settings';
import { AnimatedHeaderPage } from '@/ui/ui-organisms/animated-header-page/animated-header-page';
import { CasePreviewScreen } from './case-preview-screens/case-preview-screen';
import * as absentHome from './home-page/absent-home';
import { promotionsSessionStorage } from './mobile-promotions/promotions-session-storage';
import { promotionsStorage } from './mobile-promotions/promotions-storage';
import { PresentationOnMarketScreen } from './presentation-on-market-screen/presentation-on-market-screen';
import { RentalPresentationPage } from './rental-presentation-page/rental-presentation-page';
import { SoldPresentationPage } from './sold-presentation-page/sold-presentation-page';

// No number stands for two things: a page that takes the wrong one is found out.
const place = {
  roadName: 'Skolevej',
  houseNumber: '12',
  zipCode: 5600,
  cityName: 'Faaborg',
  zip: { zipCode: 5600, name: 'Faaborg' },
  municipality: { municipalityCode: 430, name: 'Faaborg-Midtfyn' },
  coordinates: { lat: 55.1, lon: 10.2 },
};
const address: Address = {
  ...place,
  addressID: 'address',
  slug: 'skolevej-12',
  addressType: 'villa',
  livingArea: 121,
  weightedArea: 151,
  propertyNumber: 77,
  allowNewValuationInfo: true,
  buildings: [{ numberOfRooms: 6, yearBuilt: 1931, numberOfToilets: 3 }],
  registrations: [{ amount: 1_010_000, perAreaPrice: 11_011, date: '2019-05-03' }],
};
const forSale: Case = {
  caseID: 'home',
  addressType: 'villa',
  address,
  caseUrl: 'https://husoghave.example/salg',
  priceCash: 2_020_000,
  priceChangePercentage: -4,
  perAreaPrice: 12_012,
  monthlyExpense: 3_030,
  realEstate: { grossMortgage: 14_014, netMortgage: 13_013, downPayment: 101_000 },
  housingArea: 141,
  weightedArea: 161,
  lotArea: 818,
  numberOfRooms: 5,
  numberOfToilets: 2,
  yearBuilt: 1964,
  energyLabel: 'b',
  timeOnMarket: { current: { days: 18 }, total: { days: 47 } },
  descriptionTitle: 'Hjem med have',
  descriptionBody: 'Tæt på skole og strand.',
  realtor: caseRealtor,
};
const forRent: Case = {
  ...forSale,
  caseID: 'rental',
  caseUrl: 'https://husoghave.example/leje',
  distinction: 'rental',
  priceCash: 28_500,
  monthlyExpense: 9_500,
  rental: { from: '2027-02-01', maxRentalMonth: 24, petsAllowed: true, rightOfFirstRefusal: false },
};
const preview: CasePreview = {
  previewID: 'preview',
  address: { ...place, type: 'villa' } as CasePreview['address'],
  price: 4_040_000,
  perAreaPrice: 15_015,
  livingArea: 131,
  lotArea: 919,
  numberOfRooms: 7,
  yearBuilt: 1975,
  description: 'Rolig beliggenhed.',
  realtor: caseRealtor,
};
const neighbour: Address = {
  ...address,
  addressID: 'neighbour',
  roadName: 'Havnegade',
  registrations: [{ amount: 5_050_000, perAreaPrice: 16_016, date: '2026-03-02' }],
};
const school: Institution = {
  id: 1,
  name: 'Byskolen',
  type3: 1012,
  overallIndicatorResponse: 4.1,
  principalGPA: 7.2,
};
const similar = [1, 2].map((number) => ({
  ...forSale,
  caseID: `similar ${number}`,
  priceCash: 2_100_000 + number,
  address: { ...address, addressID: `similar ${number}`, roadName: 'Bakkevej' },
}));
const month = (value: number) => [{ value, from: '2026-12-01', to: '2026-12-31' }];
const promotion = {
  promotionID: '1',
  limits: {},
  content: '{"layout":"text","headlineText":"Skal I flytte?"}',
};

const ADDRESS = /\/address(es)?\/[\w-]+$/;
const ANSWERS: [RegExp, unknown][] = [
  [/\/cases\/stats$/, [month(1_000_000), month(10_000), month(88), month(-6)]],
  [/\/cases\/home\/stats$/, { totalClickCount: 61, totalFavourites: 62 }],
  [/\/cases\/home$/, forSale],
  [/\/cases\/rental$/, forRent],
  [/\/previews\/preview$/, preview],
  [/\/timeline$/, [{ at: '2018-06-01T00:00:00Z', type: 'price_change', price: 6_060_000 }]],
  [ADDRESS, address],
  [/\/search\/addresses/, { addresses: [neighbour] }],
  [/\/search\/list\/cases/, { cases: [forSale, ...similar] }],
  [/\/institutions$/, [school]],
  [/\/vurdering/, [{ ejd_vaerdi_foreloebig_2022: 7_070_000 }]],
  [/\/promotion\?/, { promotions: [promotion] }],
];

type Link = [role: 'button' | 'link', name: string | RegExp, route: keyof RootRoutes, params: object];
type HomePage = {
  Page: ComponentType<never>;
  params: object;
  sections: string[];
  links: Link[];
  /** What "Del bolig" hands to other apps. */
  address: string;
};

const PAGES: Record<string, HomePage> = {
  'for sale': {
    Page: PresentationOnMarketScreen,
    params: { caseID: 'home' },
    sections: [
      '2.020.000 kr. | Skolevej 12',
      '2.020.000 kr. | -4% | Beregn lån | Boligareal: 141 m² | Vægtet areal: 161 m² | 5 vær. | 818 m² | 1964 | 2 toiletter',
      'Offentlig vurdering 2022 | 7.070.000 kr.',
      'Villa | Skolevej 12 | 5600 Faaborg | Se på kort',
      'Rejsetid',
      'Hjem med have | Tæt på skole og strand.',
      'Dage til salg | 18 dage hos Hus & Have | 47 dage hos Kalvora',
      'Økonomi | Beregn boliglån | Kontantpris | 2.020.000 kr. | M² pris | 12.012 kr. | Md. ejerudgifter | 3.030 kr.',
      'Brutto pr. md | 14.014 kr. | Netto pr. md | 13.013 kr. | Udbetaling | 101.000 kr.',
      'Sponsoreret indhold | Skal I flytte?',
      'Pris og udvikling | Se tidligere aktivitet for boligen | 2018 jun. | Prisfald | 6.060.000 kr.',
      'Udbudspris pr. m² | 12.012 kr./m² | Udbudspris pr. m² er 20,1% højere end gns. m² salgspris',
      'Udbudspris | 2.020.000 kr. | Udbudssprisen er 102% højere end gns. salgspris',
      'Prisafslag | -4% | Gns. prisafslag for villa er 6%',
      'Dage til salg | 18 dage | Den gns. salgstid i 5600 Faaborg er 88 dage.',
      'Solgte boliger i nærheden',
      '5.050.000 kr. | 2 mar. 2026 | 16.016 kr./m² | · Villa | Havnegade 12',
      'Skoler tæt på boligen',
      'Byskolen | Trivsel | 4.1 af 6.0 | Karaktergns. | 7.2 af 12',
      'Besøgsstatistik',
      'Klikket til mægler | 61 | Gemt boligen | 62',
      'Lignende boliger',
      '2.100.001 kr. | Beregn boliglån | Bakkevej 12, 5600 Faaborg',
      'Boligen er sat til salg hos Hus & Have',
      'Se hos mægler',
    ],
    links: [
      ['button', /^Billede/, 'presentation-gallery', { caseID: 'home' }],
      ['button', 'Se på kort', 'presentation-map', { caseID: 'home' }],
      ['button', 'Beregn lån', 'CalculateMortgage', { caseInstance: { caseID: 'home' } }],
      ['link', 'Havnegade 12', 'PresentationSoldAddress', { addressID: 'neighbour' }],
      ['link', /^Bakkevej 12/, 'PresentationOnMarketAddress', { caseID: 'similar 1' }],
    ],
    address: 'https://husoghave.example/salg',
  },
  sold: {
    Page: SoldPresentationPage,
    params: { addressID: 'address' },
    sections: [
      'Off. vurdering 2022 | 7.070.000 kr.',
      'Boligareal: 121 m² | Vægtet areal: 151 m² | 6 værelser | 1931 | 3 toiletter',
      'Seneste salgspris: 1.010.000 kr. | 11.011 kr./m²',
      'Villa | Skolevej 12 | 5600 Faaborg | Se på kort',
      'Sponsoreret indhold | Skal I flytte?',
      'Pris og udvikling',
      'Solgte boliger i nærheden',
      'Skoler tæt på boligen',
    ],
    links: [
      ['button', /^Billede/, 'presentation-sold-gallery', { addressID: 'address' }],
      ['button', 'Se på kort', 'presentation-map', { addressID: 'address' }],
    ],
    address: `${settings.webOrigin}/adresse/skolevej-12`,
  },
  'for rent': {
    Page: RentalPresentationPage,
    params: { caseID: 'rental' },
    sections: [
      '9.500 kr./mdr. leje | Skolevej 12',
      '9.500 kr./md | 141 m² | 5 vær. | Husdyr: Ja | Forkøbsret: Nej',
      '28.500 kr. i depositum | Periode: 24 måneder · Ledig fra: 1. feb. 2027',
      'Se på kort',
      'Rejsetid',
      'Hjem med have | Tæt på skole og strand.',
      'Sponsoreret indhold | Skal I flytte?',
      'Skoler tæt på boligen',
      'Hus & Have Mette Lindgren',
      'Se hos mægler',
    ],
    links: [
      ['button', /^Billede/, 'presentation-gallery', { caseID: 'rental' }],
      ['button', 'Se på kort', 'presentation-map', { caseID: 'rental' }],
    ],
    address: 'https://husoghave.example/leje',
  },
  'that comes soon': {
    Page: CasePreviewScreen,
    params: { previewID: 'preview' },
    sections: [
      '4.040.000 kr. | 5600 Faaborg',
      'Kommer snart til salg',
      'Forventet pris | 4.040.000 kr. | 131 m² | 7 værelser | 919 m² | 1975',
      'når denne bolig kommer til salg | Gem bolig',
      'Villa | 5600 Faaborg',
      'Rolig beliggenhed.',
      'Mæglerinfo | Hus & Have Mette Lindgren',
      'Kontakt mægler',
    ],
    links: [['button', /se på kort$/, 'PresentationPreviewMap', { previewID: 'preview' }]],
    address: `${settings.webOrigin}/kommer-snart/preview`,
  },
};

const Stack = createStackNavigator<RootRoutes>();
const Nothing = () => null;
const share = jest.fn<Promise<void>, [{ message: string }]>(async () => {});

jest.useFakeTimers();
for (const method of ['log', 'debug'] as const) jest.spyOn(console, method).mockImplementation();
// Everything is near the window, so that the whole page is drawn.
jest.spyOn(View.prototype as ViewInstance, 'measure').mockImplementation((answer) => {
  answer(0, 0, 390, 100, 0, 0);
});
const ask = jest.spyOn(globalThis, 'fetch').mockImplementation(async (url) => {
  // The sections are there before the record of the address.
  if (ADDRESS.test(String(url))) await new Promise((resolve) => setTimeout(resolve, 1000));
  const [, answer = {}] = ANSWERS.find(([path]) => path.test(String(url))) ?? [];
  return new Response(JSON.stringify(answer), { headers: { 'Content-Type': 'application/json' } });
});

beforeAll(() => {
  installShare(share);
  promotionsSessionService.storageService = promotionsSessionStorage;
  promotionsService.storageService = promotionsStorage;
  promotionsSessionService.start();
  promotionsService.connect();
});

it.each(Object.entries(PAGES))('tells all about a home %s, and leads on from there', async (_, home) => {
  const { Page, params, sections, links, address: webAddress } = home;
  jest.clearAllMocks();
  const sayAbsent = jest.spyOn(absentHome, 'AbsentHome');
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="address" component={Page as ComponentType} initialParams={params} />
        {links.map(([, , route]) => (
          <Stack.Screen key={route} name={route} component={Nothing} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Each section asks when the page has come, and once more when it is near.
  for (let step = 0; step < 10; step++) await act(async () => jest.advanceTimersByTimeAsync(300));
  act(() => screen.UNSAFE_getByType(AnimatedHeaderPage).props.onTransparencyChange(false));

  // Not even for the moment before it is asked for.
  expect(sayAbsent.mock.calls.filter(([{ isLoading }]) => !isLoading)).toEqual([]);

  const page = textsOf(screen.toJSON()).join(' | ');
  const found = sections.filter((section) => page.includes(section));
  expect(found.sort((one, other) => page.indexOf(one) - page.indexOf(other))).toEqual(sections);

  // However many sections need it.
  const askedAddresses = ask.mock.calls.map(([url]) => String(url)).filter((url) => ADDRESS.test(url));
  expect(askedAddresses).toEqual([...new Set(askedAddresses)]);

  fireEvent.press(screen.getByRole('button', { name: 'Del bolig' }));
  expect(share.mock.lastCall).toEqual([{ message: webAddress }]);

  for (const [role, name, route, parameters] of links) {
    fireEvent.press(screen.getAllByRole(role, { name })[0] ?? screen.root);
    expect(navigationRef.getCurrentRoute()).toMatchObject({ name: route, params: parameters });
    await act(async () => navigationRef.goBack());
  }
});

type Drawn = ReactTestRendererJSON | string;

function textsOf(drawn: Drawn | readonly Drawn[] | null): string[] {
  if (drawn === null || typeof drawn === 'string') return [];
  if (!('type' in drawn)) return drawn.flatMap(textsOf);
  return drawn.type === 'Text' ? [wholeText(drawn).trim()] : textsOf(drawn.children);
}

function wholeText(drawn: Drawn): string {
  return typeof drawn === 'string' ? drawn : (drawn.children ?? []).map(wholeText).join('');
}
