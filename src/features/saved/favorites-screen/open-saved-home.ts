import { trackViewFavorite } from '@/foundation/mobile-hooks/analytics-hooks/use-favorites-analytics';
import { type Home, openHome } from '@/ui/connected/home-card/open-home';

/** The lists of saved homes count which are looked at again. */
export function openSavedHome(home: Home) {
  trackViewFavorite();
  openHome(home);
}
