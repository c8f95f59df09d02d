import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TextInput } from './text-input';

type Props = React.ComponentProps<typeof TextInput>;

export default { title: 'Atoms/TextInput', component: TextInput } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { placeholder: 'placeholder' } };
