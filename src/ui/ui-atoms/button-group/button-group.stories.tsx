import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ButtonGroup } from './button-group';

type Props = React.ComponentProps<typeof ButtonGroup>;

export default { title: 'Atoms/ButtonGroup', component: ButtonGroup } satisfies StoryMeta<Props>;

export const Primary: StoryVariant<Props> = {
  render: () => (
    <Held start="properties">
      {(activeKey, setActiveKey) => (
        <ButtonGroup
          groups={[
            { key: 'properties', label: 'Boliger' },
            { key: 'search', label: 'Søgninger' },
          ]}
          activeKey={activeKey}
          onChange={setActiveKey}
        />
      )}
    </Held>
  ),
};
