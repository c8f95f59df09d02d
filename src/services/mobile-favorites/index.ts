export { Favorites } from '@/features/saved/dialogs/favorites';
export { groupFavorites } from './group-favorites';
export { MobileFavoritesQuery, mobileFavoritesQuery } from './mobile-favorites-query';
export { MobileFavoritesService, mobileFavoritesService } from './mobile-favorites-service';
export {
  FAVORITES_PER_PAGE,
  type MobileFavoritesState,
  mobileFavoritesStore,
  type SavableHome,
} from './mobile-favorites-store';
