import { NavigationContainer } from '@react-navigation/native';
import { navigationRef } from '../foundation/mobile-app-state/navigation-ref';
import { RootNavigator } from './root-navigator';

export function App() {
  return (
    // Screens inside other navigators are opened by their own name: navigate('SearchResults').
    <NavigationContainer ref={navigationRef} navigationInChildEnabled documentTitle={{ enabled: false }}>
      <RootNavigator />
    </NavigationContainer>
  );
}
