import { frame } from '@/catalogue/frames';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { COLORS } from '@/ui-assets/colors';
import { SaveCaseAlertSection } from './save-case-alert-section';

type Props = React.ComponentProps<typeof SaveCaseAlertSection>;

export default {
  title: 'Molecules/SaveCaseAlertSection',
  component: SaveCaseAlertSection,
  decorators: [frame({ padding: 16, backgroundColor: COLORS.white })],
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = { args: { onSave: () => console.log('onPress') } };
