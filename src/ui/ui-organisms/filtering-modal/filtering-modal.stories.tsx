import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { FilteringModal, type FilteringModalProps } from './filtering-modal';

export default {
  title: 'Organisms/FilteringModal',
  component: FilteringModal,
  argTypes: { onSearch: { action: 'onSearch' }, onClose: { action: 'onClose' } },
} satisfies StoryMeta<FilteringModalProps>;

export const Default: StoryVariant<FilteringModalProps> = { args: { isVisible: true, hits: 10_000 } };
