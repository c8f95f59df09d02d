/*
 * Shows the sold mark in both its sizes, in a grey frame that is high enough to tell top from
 * bottom.
 */
import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SoldBlock, type SoldBlockProps } from './sold-block';

export default {
  title: 'Older/SoldBlock',
  component: SoldBlock,
  decorators: [frame({ height: 250, backgroundColor: '#cccccc' })],
} satisfies StoryMeta<SoldBlockProps>;

/**
 * Without args the default type applies, which is small.
 */
export const Small: StoryVariant<SoldBlockProps> = {};
export const Big: StoryVariant<SoldBlockProps> = { args: { type: 'big' } };
