import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import type { ReactTestInstance } from 'react-test-renderer';
import { sampleCasePreview } from '@/domain/samples/sample-case-preview';
import { setProp } from '@/state/entity-store';
import { notificationsStore } from '../mobile-notifications/notifications-store';
import { SearchMap } from './search-map';

it('says which homes are not on the map where a phone’s own signs leave it to see', () => {
  jest.spyOn(console, 'log').mockImplementation();
  const cases = { isNew: [], priceChanges: [], previews: [sampleCasePreview] };
  notificationsStore.update(setProp('search', (search) => ({ ...search, cases })));
  render(
    <SafeAreaInsetsContext value={{ top: 59, right: 0, bottom: 34, left: 0 }}>
      <NavigationContainer>
        <SearchMap />
      </NavigationContainer>
    </SafeAreaInsetsContext>,
  );
  expect(topOf(screen.getByText('1 bolig vises ikke på kortet'))).toBeGreaterThan(59);
});

function topOf(inside: ReactTestInstance | null): number | undefined {
  return inside ? (StyleSheet.flatten(inside.props.style)?.top ?? topOf(inside.parent)) : undefined;
}
