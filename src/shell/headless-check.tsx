import { App } from './app';
import { CatalogueToggle } from './catalogue-toggle';

/** A message can start the app in the background, where nobody would see its screens. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  if (isHeadless) return null;
  return (
    <CatalogueToggle>
      <App />
    </CatalogueToggle>
  );
}
