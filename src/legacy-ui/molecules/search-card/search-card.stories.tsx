/*
 * Shows the card in the catalogue with a made-up `search` that answers at once, so the card gets
 * its pictures without a server. The variants share `found` and each changes one thing about it.
 */
import { paddedFrame } from '@/catalogue/frames';
import { SAMPLE_PHOTOS } from '@/catalogue/sample-pictures';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchCard, type SearchCardProps } from './search-card';

export default {
  title: 'Older/SearchCard',
  component: SearchCard,
  decorators: [paddedFrame(16)],
  argTypes: {
    onPress: { action: 'onPress' },
    onPressHeart: { action: 'onPressHeart' },
    onPressBell: { action: 'onPressBell' },
    onDelete: { action: 'onDelete' },
  },
} satisfies StoryMeta<SearchCardProps>;

const found = {
  title: 'Villa i Vanløse og Brønshøj',
  filters: { scope: 'on_market', priceMax: 6_000_000, areaMin: 120, numberOfRoomsMin: 4 },
  // Each sample photo becomes a home of its own. The total of 10 is given apart from them, and the
  // card prints it as "+ 8".
  search: (_filters, onFound) =>
    onFound(
      SAMPLE_PHOTOS.map((url) => ({ image: { imageSources: [{ url, size: { width: 600, height: 400 } }] } })),
      10,
    ),
} satisfies Partial<SearchCardProps>;

export const Default: StoryVariant<SearchCardProps> = { args: found };
export const Recent: StoryVariant<SearchCardProps> = { args: { ...found, prevSearch: true } };
export const Editing: StoryVariant<SearchCardProps> = { args: { ...found, editMode: true } };
/**
 * Called with nothing, `onFound` gives no homes and a total of 0, so the card reads "+ 0".
 */
export const FoundNothing: StoryVariant<SearchCardProps> = {
  args: { ...found, search: (_filters, onFound) => onFound() },
};
