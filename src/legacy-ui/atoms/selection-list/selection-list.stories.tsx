/*
 * Shows the list of sale years in a scrolling frame, with each choice logged as an action.
 */
import { scrollingFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { soldYearSteps } from '../../hooks/filter-hooks/filter-steps';
import { SelectionList, type SelectionListProps } from './selection-list';

export default {
  title: 'Older/SelectionList',
  component: SelectionList,
  decorators: [scrollingFrame()],
  argTypes: { onValueChange: { action: 'onValueChange' } },
} satisfies StoryMeta<SelectionListProps>;

/**
 * The lower bound is enough, since the list looks for its first ticked row by that number alone.
 */
export const Default: StoryVariant<SelectionListProps> = {
  args: { 'aria-label': 'Handelsår', steps: soldYearSteps, values: [2018], addPlusOnEnd: true },
};
