import '../platform/install';

import { registerRootComponent } from 'expo';
import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { FONTS } from '../ui-assets/fonts';
import { ComponentCatalogueRoot } from './component-catalogue-root';

// Named here, the catalogue loads all stories at once. Were they to load while something is being drawn, their
// elements would hold on to that, and the catalogue warns of each.
registerRootComponent(withFonts(ComponentCatalogueRoot));

function withFonts(Catalogue: ComponentType) {
  return function Root() {
    const [areFontsLoaded] = useFonts(FONTS);
    return areFontsLoaded && <Catalogue />;
  };
}
