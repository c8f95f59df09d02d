import { scrollingFrame } from '@/catalogue/frames';
import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import type { SearchFilters } from '@/domain/search/search-filters';
import { FilterList, type FilterListProps } from './filter-list';

export default {
  title: 'Older/FilterList',
  component: FilterList,
  decorators: [scrollingFrame({})],
} satisfies StoryMeta<FilterListProps>;

export const ForSale: StoryVariant = { render: () => <HeldFilters scope="on_market" /> };
export const Sold: StoryVariant = { render: () => <HeldFilters scope="sold" /> };

function HeldFilters({ scope }: Pick<SearchFilters, 'scope'>) {
  return (
    <Held<Partial<SearchFilters>> start={{ scope }}>
      {(filters, setFilters) => (
        <FilterList filters={filters} handleFilterUpdate={(patch) => setFilters({ ...filters, ...patch })} />
      )}
    </Held>
  );
}
