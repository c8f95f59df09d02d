import { Text } from 'react-native';
import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import { TabletModal, type TabletModalProps } from './tablet-modal';

export default { title: 'Older/TabletModal', component: TabletModal } satisfies StoryMeta<TabletModalProps>;

export const Default: StoryVariant = {
  render: () => (
    <Opener>
      {(isVisible, close) => (
        <TabletModal visible={isVisible} label="Filtre" onClose={close}>
          <Text>Filtre</Text>
        </TabletModal>
      )}
    </Opener>
  ),
};
