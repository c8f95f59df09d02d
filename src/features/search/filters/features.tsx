import type { SearchFlag } from '@/domain/search/filter-table';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import {
  OnlyAddressesWithFilter,
  type WantedFeature,
} from '@/ui/ui-molecules/only-addresses-with-filter/only-addresses-with-filter';
import { useFilter } from './use-filter';

/** The filters that have a switch, and what it is called. */
const SWITCHES = {
  filterBasement: 'Basement',
  filterOpenHouse: 'OpenHouse',
  filterPriceDecrease: 'PriceDecrease',
  balcony: 'Balcony',
  elevator: 'Elevator',
  terrace: 'Terrace',
} as const satisfies { [flag in SearchFlag]?: WantedFeature };

export type Feature = keyof typeof SWITCHES;

/** What a home must have. Only the given ones are offered. */
export function Features({ flags }: { flags: readonly Feature[] }) {
  return flags.map((flag) => <FeatureSwitch key={flag} flag={flag} />);
}

function FeatureSwitch({ flag }: { flag: Feature }) {
  const props = {
    [`filter${SWITCHES[flag]}`]: useFilter(flag),
    [`onFilter${SWITCHES[flag]}`]: (isWanted: boolean) =>
      mobileSearchService.updateFilters({ [flag]: isWanted }),
  };
  return <OnlyAddressesWithFilter {...props} />;
}
