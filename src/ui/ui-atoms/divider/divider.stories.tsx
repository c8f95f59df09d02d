/*
 * Catalogue entry for the divider with its default thickness and gap.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Divider } from './divider';

type Props = React.ComponentProps<typeof Divider>;

export default { title: 'Atoms/Divider', component: Divider } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
