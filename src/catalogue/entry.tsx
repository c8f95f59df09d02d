import '@/platform/install';

import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { useTypeface } from '@/ui-assets/use-typeface';
import { ComponentCatalogueRoot } from './component-catalogue-root';

// Named here, the catalogue loads all stories at once. Were they to load while something is being drawn, their
// elements would hold on to that, and the catalogue warns of each.
registerRootComponent(withTypeface(ComponentCatalogueRoot));

function withTypeface(Catalogue: ComponentType) {
  return function Root() {
    const hasTypeface = useTypeface();
    return hasTypeface && <Catalogue />;
  };
}
