/*
 * Catalogue entry for the loader with its default size and its pill, placed by the shared
 * `centredFrame` decorator.
 */
import { centredFrame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Loader } from './loader';

type Props = React.ComponentProps<typeof Loader>;

export default {
  title: 'Atoms/Loader',
  component: Loader,
  decorators: [centredFrame],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
