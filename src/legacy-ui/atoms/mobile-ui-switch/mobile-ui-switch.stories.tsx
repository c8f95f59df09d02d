import { centredFrame } from '@/catalogue/frames';
import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { MobileUiSwitch, type MobileUiSwitchProps } from './mobile-ui-switch';

export default {
  title: 'Older/MobileUiSwitch',
  component: MobileUiSwitch,
  decorators: [centredFrame],
} satisfies StoryMeta<MobileUiSwitchProps>;

export const Default: StoryVariant = {
  render: () => (
    <Held start={true}>
      {(active, setActive) => (
        <MobileUiSwitch aria-label="Samtykke" active={active} onValueChange={setActive} />
      )}
    </Held>
  ),
};
