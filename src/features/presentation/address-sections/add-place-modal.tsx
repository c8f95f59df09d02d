import type { LocationSearchResult } from '@/api-client/records/location';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import { useStored } from '@/state/use-stored';
import { TravelTimeModal } from '@/ui/ui-organisms/travel-time-modal/travel-time-modal';
import { poiQuery } from '../points-of-interest/poi-query';
import { poiService } from '../points-of-interest/poi-service';

export function AddPlaceModal({ address }: { address: AddressModel }) {
  const isOpen = useStored(poiQuery.editModal.open$);
  const name = useStored(poiQuery.editModal.name$);
  const query = useStored(poiQuery.editModal.searchQuery$);
  const suggestions = useStored(poiQuery.editModal.searchSuggestions$);
  const lastSearched = useStored(poiQuery.editModal.lastSearched$);
  const pickedID = useStored(poiQuery.editModal.selectedAddressSlug$);
  const selectedAddress = useStored(poiQuery.editModal.selectedAddress$);
  const picked = suggestions?.addresses?.find(({ addressID }) => addressID === pickedID);
  // Until the address itself is there, its suggestion tells its name. One that did not come is null.
  const pickedName = selectedAddress === undefined ? picked?.name : undefined;
  return (
    <TravelTimeModal
      key={String(isOpen)}
      isVisible={isOpen}
      firstName={name}
      currentAddressName={formatAddress(address)}
      selectedAddressName={selectedAddress ? formatAddress(selectedAddress) : (pickedName ?? '')}
      query={query}
      suggestionGroups={toGroups(suggestions)}
      lastSearched={lastSearched}
      onSearchAgain={() => poiService.searchAgain()}
      onQueryChange={(text) => poiService.setQuery(text)}
      onSelectSuggestion={(_group, _name, addressID) => addressID && poiService.setAddressSlug(addressID)}
      onClose={() => poiService.setModalOpen(false)}
      onBackdropPress={(name) => poiService.leaveModal(name)}
      onSave={(name) => poiService.addPointOfInterest(name)}
    />
  );
}

function toGroups(suggestions?: LocationSearchResult): AutocompleteGroup[] {
  if (!suggestions?.addresses?.length) return [];
  const items = suggestions.addresses.map(({ name, addressID }) => ({ value: name, slug: addressID }));
  return [{ name: 'Adresser', items }];
}
