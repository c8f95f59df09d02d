/*
 * Shows the text as it stands, as the component takes no props.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SavedSoldNotImplemented } from './saved-sold-not-implemented';

export default {
  title: 'Older/SavedSoldNotImplemented',
  component: SavedSoldNotImplemented,
} satisfies StoryMeta<object>;

export const Default: StoryVariant = {};
