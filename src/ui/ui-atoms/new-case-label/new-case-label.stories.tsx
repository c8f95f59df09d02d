/*
 * Catalogue entry for the label, which takes no props, so the story gives no args.
 */
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { NewCaseLabel } from './new-case-label';

type Props = React.ComponentProps<typeof NewCaseLabel>;

export default { title: 'Atoms/NewCaseLabel', component: NewCaseLabel } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {};
