/*
 * Shows the same search as a saved card, a recent card and a card being edited.
 */
import { paddedFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SearchCardTablet, type SearchCardTabletProps } from './search-card-tablet';

export default {
  title: 'Older/SearchCardTablet',
  component: SearchCardTablet,
  decorators: [paddedFrame(16)],
  argTypes: {
    onPress: { action: 'onPress' },
    onPressHeart: { action: 'onPressHeart' },
    onPressBell: { action: 'onPressBell' },
    onDelete: { action: 'onDelete' },
  },
} satisfies StoryMeta<SearchCardTabletProps>;

const search = {
  title: 'Villa i Vanløse og Brønshøj',
  filters: { priceMax: 6_000_000, areaMin: 120, numberOfRoomsMin: 4 },
};

export const Default: StoryVariant<SearchCardTabletProps> = { args: search };
/**
 * `prevSearch` takes away the bell and makes the pictures taller.
 */
export const Recent: StoryVariant<SearchCardTabletProps> = { args: { ...search, prevSearch: true } };
/**
 * Editing puts the delete button on the corner and stops the card itself from being pressed, while
 * heart and bell stay.
 */
export const Editing: StoryVariant<SearchCardTabletProps> = { args: { ...search, editMode: true } };
