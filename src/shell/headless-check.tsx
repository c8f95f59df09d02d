import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ErrorScreen } from '../features/connection/error-screen/error-screen';
import { FailAlone } from '../ui/ui-atoms/fail-alone/fail-alone';
import { App } from './app';
import { CatalogueToggle } from './catalogue-toggle';

/** A message can start the app in the background, where nobody would see its screens. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <FailAlone instead={() => <LastResort />}>
      <CatalogueToggle>
        <App />
      </CatalogueToggle>
    </FailAlone>
  );
}

/** For what not even a single screen has caught. */
function LastResort() {
  return (
    <SafeAreaProvider>
      <ErrorScreen />
    </SafeAreaProvider>
  );
}
