import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { CheckBox } from './check-box';

type Props = React.ComponentProps<typeof CheckBox>;

export default { title: 'Atoms/CheckBox', component: CheckBox } satisfies StoryMeta<Props>;

export const Primary: StoryVariant<Props> = {
  render: () => (
    <Held start={false}>
      {(isChecked, setIsChecked) => (
        <CheckBox aria-label="Kælder" checked={isChecked} onChange={setIsChecked} />
      )}
    </Held>
  ),
};
