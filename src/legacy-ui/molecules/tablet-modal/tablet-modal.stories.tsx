/*
 * Shows the modal in the catalogue behind an opener, which hands its render function the
 * visibility and a way to close, so that the story keeps no state of its own.
 */
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { Heading } from '../../atoms/heading/heading';
import { TabletModal, type TabletModalProps } from './tablet-modal';

export default { title: 'Older/TabletModal', component: TabletModal } satisfies StoryMeta<TabletModalProps>;

export const Default: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible, close) => (
        <TabletModal visible={isVisible} label="Filtre" onClose={close}>
          <Heading textStyle={{ padding: 24 }}>Filtre</Heading>
        </TabletModal>
      )}
    </Opener>
  ),
};
