import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { OnlyAddressesWithFilter } from '@/ui/ui-molecules/only-addresses-with-filter/only-addresses-with-filter';
import { useFilter } from './use-filter';

/** Those that have a switch below. */
export type Feature =
  'filterBasement' | 'filterOpenHouse' | 'filterPriceDecrease' | 'balcony' | 'elevator' | 'terrace';

/** What a home must have. Only the given ones are offered. */
export function Features({ flags }: { flags: readonly Feature[] }) {
  const handle = (flag: Feature) =>
    flags.includes(flag)
      ? (isWanted: boolean) => mobileSearchService.updateFilters({ [flag]: isWanted })
      : undefined;
  return (
    <OnlyAddressesWithFilter
      filterBasement={useFilter('filterBasement')}
      filterOpenHouse={useFilter('filterOpenHouse')}
      filterPriceDecrease={useFilter('filterPriceDecrease')}
      filterBalcony={useFilter('balcony')}
      filterElevator={useFilter('elevator')}
      filterTerrace={useFilter('terrace')}
      onFilterBasement={handle('filterBasement')}
      onFilterOpenHouse={handle('filterOpenHouse')}
      onFilterPriceDecrease={handle('filterPriceDecrease')}
      onFilterBalcony={handle('balcony')}
      onFilterElevator={handle('elevator')}
      onFilterTerrace={handle('terrace')}
    />
  );
}
