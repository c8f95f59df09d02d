import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { ExternalLinkModal, type ExternalLinkModalProps } from './external-link-modal';

export default {
  title: 'Organisms/ExternalLinkModal',
  component: ExternalLinkModal,
} satisfies StoryMeta<ExternalLinkModalProps>;

export const Primary: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible, close) => <ExternalLinkModal isVisible={isVisible} onOK={close} onCancel={close} />}
    </Opener>
  ),
};
