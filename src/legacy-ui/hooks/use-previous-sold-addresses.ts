import { useEffect } from 'react';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useSearchSoldAddressesResults } from '@/legacy-ui/hooks/search/use-search-sold-addresses-results';

/** Sold homes of the same road and town. */
export function usePreviousSoldAddresses({
  address,
}: {
  address?: Pick<AddressModel, 'roadName' | 'cityName'>;
}) {
  const { searchResults, isLoading, onSearch } = useSearchSoldAddressesResults();

  useEffect(() => {
    const { cityName, roadName } = address ?? {};
    if (!cityName || !roadName) return;
    onSearch({ provinces: [], cities: [{ name: cityName }], zipCodes: [], roads: [roadName] });
  }, [address, onSearch]);

  return { searchResults, isLoadingAddresses: isLoading };
}
