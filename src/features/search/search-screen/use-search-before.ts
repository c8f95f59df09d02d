import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { isSameSearch } from '@/services/mobile-search/is-same-search';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import {
  createMobileSearchInitialState,
  type MobileSearchState,
} from '@/services/mobile-search/mobile-search-state';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';

/**
 * Another kind of home begins a new search. Whoever goes back without having searched finds the one before again. To be told
 * before each new one.
 */
export function useSearchBefore(): () => void {
  const navigation = useNavigation();
  const before = useRef<MobileSearchState>(undefined);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        const { filters } = mobileSearchStore.value;
        const isBegun = !isSameSearch(filters, createMobileSearchInitialState(filters.scope).filters);
        // On the way to the results, it is the new search that people want to see.
        if (!before.current || isBegun || action.type === 'NAVIGATE') return;
        mobileSearchService.returnToSearch(before.current);
      }),
    [navigation],
  );
  return () => {
    before.current ??= mobileSearchStore.value;
  };
}
