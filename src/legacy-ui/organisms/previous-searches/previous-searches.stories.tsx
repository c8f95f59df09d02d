/*
 * Shows the lists of searches in the catalogue for phone and tablet, with made-up searches. The
 * frame fills the height, as the lists stretch to the space they are given.
 */
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import type { UserSearch } from '@/domain/search/user-search';
import { SearchType } from '../../utils/search-type';
import { PreviousSearches, type PreviousSearchesProps } from './previous-searches';

export default {
  title: 'Older/PreviousSearches',
  component: PreviousSearches,
  decorators: [frame({ flex: 1 })],
  argTypes: {
    onToggleSaved: { action: 'onToggleSaved' },
    onRemoveSearch: { action: 'onRemoveSearch' },
    onUseSearch: { action: 'onUseSearch' },
    navigateToLogin: { action: 'navigateToLogin' },
  },
} satisfies StoryMeta<PreviousSearchesProps>;

/**
 * Logged in and on the market: any other page than the lists would need a different search type, a
 * loading flag or two empty lists.
 */
const searches = {
  savedSearches: ['Villa i Vanløse og Brønshøj', 'Aarhus C'].map((name) => toSearch(name, true)),
  unSavedSearches: ['Skagen', 'Tegnet område', 'Odense'].map((name) => toSearch(name, false)),
  loggedIn: true,
  searchType: SearchType.onMarket,
};

export const Phone: StoryVariant<PreviousSearchesProps> = { args: searches };
/**
 * The same searches, drawn as cards instead of tiles.
 */
export const Tablet: StoryVariant<PreviousSearchesProps> = { args: { ...searches, isPad: true } };

/**
 * The name doubles as the ID, so names must differ. As a function declaration it's hoisted, which
 * lets the constant above call it.
 */
function toSearch(name: string, isSaved: boolean): UserSearch {
  return { searchID: name, isSaved, metadata: { name }, query: { priceMax: 6_000_000, areaMin: 120 } };
}
