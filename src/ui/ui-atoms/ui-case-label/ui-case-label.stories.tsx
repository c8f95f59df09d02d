import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { UiCaseLabel } from './ui-case-label';

type Props = React.ComponentProps<typeof UiCaseLabel>;

export default { title: 'Atoms/CaseLabel', component: UiCaseLabel } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { value: 'new' } };
