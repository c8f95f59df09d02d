/*
 * Shows the filter header in the catalogue, once with a search and once bare, and reports its
 * callbacks as actions.
 */
import { AddressType } from '@/api-client/enums';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FilterHeader, type FilterHeaderProps } from './filter-header';

export default {
  title: 'Older/FilterHeader',
  component: FilterHeader,
  argTypes: {
    onPressBack: { action: 'onPressBack' },
    onRemoveAllFilters: { action: 'onRemoveAllFilters' },
    onRemoveFilter: { action: 'onRemoveFilter' },
    onRemoveSearch: { action: 'onRemoveSearch' },
    onRemoveAddress: { action: 'onRemoveAddress' },
    onSaveSearch: { action: 'onSaveSearch' },
  },
} satisfies StoryMeta<FilterHeaderProps>;

/**
 * The place, the price and the two kinds of home go in separately, since each has its own way of
 * being removed.
 */
export const Default: StoryVariant<FilterHeaderProps> = {
  args: {
    title: '128 boliger',
    searchName: 'Vanløse',
    filters: { priceMax: 6_000_000, addressTypes: [AddressType.Villa, AddressType.TerracedHouse] },
  },
};
/**
 * With neither a name nor filters, the chips stay collapsed and the button that removes everything
 * is absent.
 */
export const NothingChosen: StoryVariant<FilterHeaderProps> = { args: { title: 'Boliger til salg' } };
