import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { SavePropertyPromptModal } from './save-property-prompt-modal';

type Props = React.ComponentProps<typeof SavePropertyPromptModal>;

export default {
  title: 'Molecules/SavePropertyPromptModal',
  component: SavePropertyPromptModal,
} satisfies StoryMeta<Props>;

export const Default: StoryVariant<Props> = {
  args: { isVisible: true, onSave: () => console.log('Save'), onCancel: () => console.log('Cancel') },
};
