/*
 * Shows the toggle in a padded frame. A holder starts at false and passes on the value with its
 * setter, so that the switch really turns when pressed.
 */
import { paddedFrame } from '@/catalogue/frames';
import { Held } from '@/catalogue/held';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ToggleOption, type ToggleOptionProps } from './toggle-option';

export default {
  title: 'Older/ToggleOption',
  component: ToggleOption,
  decorators: [paddedFrame(16)],
} satisfies StoryMeta<ToggleOptionProps>;

export const Default: StoryVariant = {
  render: () => (
    <Held start={false}>
      {(active, setActive) => (
        <ToggleOption title="Push-meddelelser" active={active} onValueChange={setActive} />
      )}
    </Held>
  ),
};
