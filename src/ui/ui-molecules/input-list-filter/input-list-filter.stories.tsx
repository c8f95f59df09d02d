import { HeldChoices } from '@/catalogue/held-choices';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { InputListFilter } from './input-list-filter';

type Props = React.ComponentProps<typeof InputListFilter>;

export default { title: 'Molecules/InputListFilter', component: InputListFilter } satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  render: () => (
    <HeldChoices<number> count={6}>
      {(selected, toggle) => <InputListFilter range={[0, 5]} selected={selected} onSelect={toggle} />}
    </HeldChoices>
  ),
};
