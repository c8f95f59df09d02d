import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import type { SavedAddress } from '@/data-access/user/favorite';
import { sampleCase } from '@/domain/samples/sample-case';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import type { SavedHomes } from './saved-sections';
import { SplitSavedHomes } from './split-saved-homes';

const Stack = createStackNavigator();

it('shows each kind of saved home below its own title', () => {
  const at = (roadName: string) => ({ ...sampleCase.address, addressID: roadName, roadName }) as SavedAddress;
  const home = (roadName: string) => ({ ...sampleCase, caseID: roadName, address: at(roadName) });
  const homes = {
    onMarket: [{ ...home('Lejevej'), distinction: 'rental' as const }, home('Salgsvej')],
    offMarket: [at('Solgtvej')],
    previews: [{ ...sampleCasePreview, title: 'Snart' }],
  };
  show(homes);
  const titlesAndHomes = screen.getAllByText(/^(Til |Solgte boliger|Kommer snart|\w+vej |Snart)/);
  expect(titlesAndHomes.map(({ props }) => String(props.children).split(' ', 2).join(' '))).toEqual([
    ...['Til salg', 'Salgsvej 12,'],
    ...['Til leje', 'Lejevej 12,'],
    ...['Solgte boliger', 'Solgtvej 12,'],
    ...['Kommer snart', 'Snart'],
  ]);
});

it('begins each page at its top, also when it is turned for a home that has just been saved elsewhere', () => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockClear();
  show({ onMarket: [], offMarket: [], previews: [] });
  scrollTo.mockClear();
  act(() => mobileFavoritesService.nextPage());
  expect(scrollTo).toHaveBeenCalledWith({ y: 0, animated: true });
});

function show(homes: SavedHomes) {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="favorites">
          {() => <SplitSavedHomes homes={homes} onLook={jest.fn()} onPressHome={jest.fn()} />}
        </Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
