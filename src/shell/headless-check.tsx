import { useSyncExternalStore } from 'react';
import { ErrorScreen } from '@/features/connection/error-screen/error-screen';
import { foreground } from '@/platform/foreground/foreground';
import { SafeArea } from '@/ui/hosts/safe-area';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { App } from './app';
import { CatalogueToggle } from './catalogue-toggle';

/** A message can start the app in the background, where nobody would see its screens. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  const isBehindTheScenes = useSyncExternalStore(foreground.onChange, foreground.isBehindTheScenes);
  if (isHeadless || isBehindTheScenes) return null;
  return (
    <SafeArea>
      <FailAlone instead={() => <ErrorScreen />}>
        <CatalogueToggle>
          <App />
        </CatalogueToggle>
      </FailAlone>
    </SafeArea>
  );
}
