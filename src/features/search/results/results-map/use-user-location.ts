import { useNavigation } from '@react-navigation/native';
import { userSearchToSearchFilters } from '@/data-access/user/conversions/user-search-to-search-filters';
import { checkLocationPermissions } from '@/foundation/mobile-hooks/use-permissions';
import { toastsService } from '@/foundation/mobile-toasts/toasts-service';
import { generateUserSearchFromLatLng, getMyLocation } from '@/foundation/mobile-utils/my-location';
import type { Position } from '@/platform/location/location';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasArea, isSameArea } from '@/services/mobile-search/search-area';
import { useStored } from '@/state/use-stored';

const NOT_FOUND = {
  title: 'Vi kunne ikke finde din lokation',
  message: 'Prøv igen senere.',
  isImpersonal: true,
};

/** Searches around the place where somebody is. */
export function useUserLocation() {
  const { navigate, isFocused } = useNavigation();
  const isLocationLoading = useStored(mobileSearchQuery.loading.userCoordinates$);

  const searchAroundMe = async () => {
    const { filters: before } = mobileSearchStore.value;
    const position = await getMyLocation();
    stopLoading();
    // It may take half a minute. Whoever has gone on meanwhile, to another page or place, is not called back.
    const { filters, ui } = mobileSearchStore.value;
    if (!isFocused() || ui.isMapDrawing || (hasArea(filters) && !isSameArea(before, filters))) return;
    if (position) {
      searchAround(position);
      navigate('SearchResults');
    } else {
      toastsService.showError(NOT_FOUND);
    }
  };
  const handleLocation = () => {
    // A double tap asks once.
    if (mobileSearchStore.value.loading.userCoordinates) return;
    toastsService.takeBackError(NOT_FOUND);
    mobileSearchService.updateLoading({ userCoordinates: true });
    checkLocationPermissions(searchAroundMe, stopLoading);
  };
  return { isLocationLoading, handleLocation };
}

/** With all that was chosen but the places. Homes that come soon are on no map. */
function searchAround(position: Position) {
  const search = { searchID: '', ...generateUserSearchFromLatLng(position) };
  const { radius } = userSearchToSearchFilters(search);
  mobileSearchService.resetSearchTags();
  const isOnMap = mobileSearchStore.value.filters.scope !== 'preview';
  mobileSearchService.updateFilters({ ...(!isOnMap && { scope: 'on_market' }), radius, view: 'map' });
}

function stopLoading() {
  mobileSearchService.updateLoading({ userCoordinates: false });
}
