import { AddressType } from '@/api-client/enums';
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { AddressTypeSelection, type AddressTypeSelectionProps } from './address-type-selection';

export default {
  title: 'Older/AddressTypeSelection',
  component: AddressTypeSelection,
  decorators: [paddedFrame(16)],
  argTypes: { onTypesUpdate: { action: 'onTypesUpdate' } },
} satisfies StoryMeta<AddressTypeSelectionProps>;

const activeTypes = [AddressType.Villa, AddressType.Condo];

export const ForSale: StoryVariant<AddressTypeSelectionProps> = { args: { activeTypes } };
export const Sold: StoryVariant<AddressTypeSelectionProps> = {
  args: { activeTypes, isOffMarketSelection: true },
};
