import { Opener } from '@/catalogue/opener';
import type { StoryMeta, StoryVariant } from '@/catalogue/story';
import {
  RemoveAllNotificationsModal,
  type RemoveAllNotificationsModalProps,
} from './remove-all-notifications-modal';

export default {
  title: 'Organisms/RemoveAllNotificationsModal',
  component: RemoveAllNotificationsModal,
} satisfies StoryMeta<RemoveAllNotificationsModalProps>;

export const Primary: StoryVariant = {
  render: () => (
    <Opener startsOpen={false}>
      {(isVisible, close) => (
        <RemoveAllNotificationsModal isVisible={isVisible} onClose={close} onRemoveAllNotifications={close} />
      )}
    </Opener>
  ),
};
