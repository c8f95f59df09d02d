import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { AddressTypesFilter } from '@/ui/ui-molecules/address-types-filter/address-types-filter';
import { useAddressTypeSelection } from '@/ui/ui-molecules/address-types-filter/use-address-type-selection';
import { useFilter } from './use-filter';

export function AddressTypes() {
  const { addressTypesSelection, handleAddressTypeSelection, scopedAddressTypeOptions } =
    useAddressTypeSelection(
      useFilter('addressTypes'),
      (patch) => mobileSearchService.updateFilters(patch),
      useFilter('scope'),
    );
  return (
    <AddressTypesFilter
      options={scopedAddressTypeOptions}
      selected={addressTypesSelection}
      onSelect={handleAddressTypeSelection}
    />
  );
}
