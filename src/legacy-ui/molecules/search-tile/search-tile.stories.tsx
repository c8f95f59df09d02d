/*
 * Shows the tile as it is normally and while it is edited, and the delete strip by itself, without
 * the swipe that would uncover it.
 */
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchTile, type SearchTileProps } from './search-tile';
import { SearchTileDeleteBackground } from './search-tile-delete-background';

export default {
  title: 'Older/SearchTile',
  component: SearchTile,
  argTypes: {
    onPress: { action: 'onPress' },
    onFavorite: { action: 'onFavorite' },
    onDelete: { action: 'onDelete' },
  },
} satisfies StoryMeta<SearchTileProps>;

const search = {
  title: 'Villa i Vanløse og Brønshøj',
  filters: { priceMax: 6_000_000, areaMin: 120, numberOfRoomsMin: 4 },
};

export const Default: StoryVariant<SearchTileProps> = { args: search };
export const Editing: StoryVariant<SearchTileProps> = { args: { ...search, editMode: true } };
/**
 * The strip has `flex: 1` and no height of its own, so the frame has to give it one.
 */
export const DeleteBackground: StoryVariant = {
  render: () => <SearchTileDeleteBackground onDelete={() => console.log('onDelete')} />,
  decorators: [frame({ height: 110 })],
};
