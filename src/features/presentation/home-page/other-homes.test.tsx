import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { sampleAddresses } from '@/domain/samples/addresses';
import { sampleCase } from '@/domain/samples/sample-case';
import { CasePreviewScreen } from '../case-preview-screens/case-preview-screen';
import { RentalPresentationPage } from '../rental-presentation-page/rental-presentation-page';
import { SoldPresentationPage } from '../sold-presentation-page/sold-presentation-page';

const preview = { address: { type: 'villa', zip: { zipCode: 5000, name: 'Odense C' } }, price: 1_500_000 };

// What the backend sends for each home, and a text of its page.
const HOMES = [
  ['sold', SoldPresentationPage, 'addressID', sampleAddresses.offMarket, /^Seneste salgspris/],
  ['rented', RentalPresentationPage, 'caseID', { ...sampleCase, monthlyExpense: 9500 }, '9.500 kr./md'],
  ['coming', CasePreviewScreen, 'previewID', preview, '1.500.000 kr.'],
] as const;

beforeEach(() => {
  for (const method of ['log', 'debug', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});

it.each(HOMES)(
  'tells a home that is gone from one that fails to come: a %s one',
  async (_, Page, idName, home, text) => {
    const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer(404));
    await open(Page, { [idName]: 'gone' });
    expect(screen.getByText('Hov, du kom for sent.')).toBeOnTheScreen();

    for (const failure of [() => answer(500), () => answer(200), () => new Response(null, { status: 204 })]) {
      screen.unmount();
      fetch.mockImplementation(async () => failure());
      await open(Page, { [idName]: 'there' });
      expect(screen.getByRole('button', { name: 'Prøv igen' })).toBeOnTheScreen();
    }
    fetch.mockImplementation(async () => answer(200, { ...home, [idName]: 'there', slug: 'there' }));
    await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Prøv igen' })));
    expect(await screen.findByText(text)).toBeOnTheScreen();
  },
);

function answer(status: number, body: object = {}) {
  return new Response(JSON.stringify(body), { status, headers: { 'Content-Type': 'application/json' } });
}

async function open(Page: ComponentType<never>, params: object) {
  const Stack = createStackNavigator();
  const page = render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen name="home" component={Page as ComponentType} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => {});
  return page;
}
