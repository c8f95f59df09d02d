import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Switch } from './switch';

type Props = React.ComponentProps<typeof Switch>;

export default { title: 'Atoms/Switch', component: Switch } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { 'aria-label': 'Notifikationer', value: false, onValueChange: () => console.log('onValueChange') },
};
