import '../platform/install';

import { registerRootComponent } from 'expo';
import { useFonts } from 'expo-font';
import { FONTS } from '../ui-assets/fonts';
import { ComponentCatalogueRoot } from './component-catalogue-root';

registerRootComponent(Catalogue);

function Catalogue() {
  const [areFontsLoaded] = useFonts(FONTS);
  return areFontsLoaded && <ComponentCatalogueRoot />;
}
