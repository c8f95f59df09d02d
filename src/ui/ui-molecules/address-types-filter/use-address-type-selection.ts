import type { AddressType } from '@/api-client/enums';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import {
  type AddressTypeOption,
  addressTypes as defaultAddressTypes,
  rentalsAddressTypes,
  soldAddressTypes,
} from '@/domain/shared-constants/address-types/address-type-options';
import {
  addressTypesMap,
  toApiAddressType,
} from '@/domain/shared-constants/address-types/address-type-words';

type Options = readonly AddressTypeOption[];

const SCOPED_OPTIONS: { [scope in SearchFiltersScope]?: Options } = {
  rent: rentalsAddressTypes,
  sold: soldAddressTypes,
};

const NONE: readonly AddressType[] = [];

/** The kinds of home that a search may be narrowed to, those that it is, and what a press changes. */
export function useAddressTypeSelection(
  addressTypes: readonly AddressType[] = NONE,
  onChange: (patch: { addressTypes: AddressType[] }) => void,
  scope: SearchFiltersScope,
) {
  const scopedAddressTypeOptions = SCOPED_OPTIONS[scope] ?? defaultAddressTypes;
  const addressTypesSelection = toOptions(addressTypes, scope);
  return {
    addressTypesSelection,
    scopedAddressTypeOptions,
    handleAddressTypeSelection: (pressed: AddressTypeOption) =>
      onChange({ addressTypes: toggle(pressed, addressTypesSelection, scopedAddressTypeOptions) }),
  };
}

export default useAddressTypeSelection;

function toOptions(addressTypes: readonly AddressType[], scope: SearchFiltersScope): Options {
  const options = scope === 'rent' ? rentalsAddressTypes : defaultAddressTypes;
  return addressTypes.flatMap((addressType) => {
    // A condo has two words. Options go by the first.
    const [word] = [...addressTypesMap].find(([, known]) => known === addressType) ?? [];
    return options.find(({ value }) => value === word) ?? [];
  });
}

/** With all chosen none is marked, so a press then begins a new selection. */
function toggle(pressed: AddressTypeOption, selected: Options, options: Options): AddressType[] {
  const before = selected.length === options.length ? [] : selected;
  const others = before.filter(({ value }) => value !== pressed.value);
  const after = others.length < before.length ? others : [...before, pressed];
  return after.flatMap(({ value }) => toApiAddressType(value) ?? []);
}
