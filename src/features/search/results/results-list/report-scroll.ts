import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { saveSearchService } from '@/services/save-search/save-search-service';

/** The button that saves the search grows while its results are read. */
export function reportScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  saveSearchService.updateLargeHeaderButtonFromScroll(nativeEvent.contentOffset.y);
}
