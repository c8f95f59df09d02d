import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AddressType } from '@/api-client/enums';
import type { Bank } from '@/api-client/records/bank';
import { createCase } from '@/domain/domain-cases/create-case';
import { sampleCase } from '@/domain/samples/sample-case';
import type { RootRoutes } from '@/foundation/routes';
import { links } from '@/platform/links/links';
import { calculateMortgageStore } from '@/services/calculate-mortgage/calculate-mortgage-store';
import { setEntities, setProp } from '@/state/entity-store';
import { CalculateMortgageScreen } from './calculate-mortgage-screen';

const Stack = createStackNavigator<Pick<RootRoutes, 'CalculateMortgage'>>();
const home = createCase({ ...sampleCase, priceCash: 1_999_999, addressType: AddressType.Villa });

it.each([
  ['once where all ask for the same', [0.05, 0.05], ['100.000 Kr.'], /Egenbetaling/],
  ['for each where they differ', [0.05, 0.07], ['100.000 kr.', '140.000 kr.'], /min\. 5%/],
])('tells to the krone what the banks want paid out, %s', (_, rates, shown, hidden) => {
  show(rates.map((downPaymentRate, index) => createBank(`Bank ${index}`, { downPaymentRate })));
  for (const amount of shown) expect(screen.getByText(amount)).toBeOnTheScreen();
  expect(screen.queryByText(hidden)).toBeNull();
});

it('writes a rate without what computers add to it', () => {
  show([createBank('Bank 1', { downPaymentRate: 0.05 }), createBank('Bank 2', { downPaymentRate: 0.07 })]);
  expect(screen.getByText('Egenbetaling (7%):')).toBeOnTheScreen();
});

it('leads to the bank, and tells it which home and place on the list the user came from', () => {
  jest.spyOn(console, 'log').mockImplementation();
  const openURL = jest.spyOn(links, 'openURL').mockResolvedValue();
  show([createBank('Øbank', { counsellingLinkLabel: 'Ring, så taler vi' }), createBank('Anden bank')]);

  const order = screen.getAllByText(/bank$/).map(({ props }) => props.children);
  fireEvent.press(screen.getByRole('button', { name: 'Ring, så taler vi' }));
  const { searchParams } = new URL(openURL.mock.lastCall?.[0] ?? '');
  expect(searchParams.get('tracking')).toBe(
    `villa|Øbank|CTA2|Ring, så taler vi|position${order.indexOf('Øbank') + 1}|`,
  );
  expect(Object.fromEntries(searchParams)).toMatchObject({
    target: 'counselling',
    price: '1999999',
    payout: '100000',
    // The window of the test's phone.
    d: '750x1334',
  });
});

it('offers an advisor only where the bank has one', () => {
  const advisor = { advisorLinkUrl: 'https://bank.test', advisorLinkLabel: 'Find rådgiver' };
  show([createBank('Bank 1', advisor), createBank('Bank 2', { advisorLinkLabel: 'Rådgiver uden side' })]);
  fireEvent.press(screen.getByRole('tab', { name: 'Hvad kan jeg købe for?' }));
  expect(screen.getByRole('button', { name: 'Find rådgiver' })).toBeOnTheScreen();
  expect(screen.queryByText('Rådgiver uden side')).toBeNull();
  expect(screen.queryByText('Boligpris')).toBeNull();
});

it('leaves out the way to a bank that the backend has no words for', () => {
  const { counsellingLinkLabel: _, ...bank } = createBank('Bank');
  show([bank as Bank]);
  expect(screen.getByRole('button', { name: 'Beregn dit lån' })).toBeOnTheScreen();
  // The other one closes the page.
  expect(screen.getAllByRole('button')).toHaveLength(2);
});

function show(banks: Bank[]) {
  act(() => calculateMortgageStore.update(setEntities(banks), setProp('activeTab', 'calculate')));
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
        <Stack.Screen
          name="CalculateMortgage"
          component={CalculateMortgageScreen}
          initialParams={{ caseInstance: home }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

function createBank(name: string, facts: Partial<Bank> = {}): Bank {
  return {
    name,
    logo: 'logo.webp',
    description: name,
    secondaryDescription: '',
    downPaymentRate: 0.05,
    redirectLinkLabel: 'Beregn dit lån',
    counsellingLinkLabel: 'Book et møde',
    ...facts,
  };
}
