import { HeldChoices } from '@/catalogue/held-choices';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import {
  type AddressTypeOption,
  addressTypes,
} from '@/domain/shared-constants/address-types/address-type-options';
import { AddressTypesFilter } from './address-types-filter';

type Props = React.ComponentProps<typeof AddressTypesFilter>;

export default {
  title: 'Molecules/AddressTypesFilter',
  component: AddressTypesFilter,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  render: () => (
    <HeldChoices<AddressTypeOption> count={addressTypes.length}>
      {(selected, toggle) => (
        <AddressTypesFilter options={addressTypes} selected={selected} onSelect={toggle} />
      )}
    </HeldChoices>
  ),
};
