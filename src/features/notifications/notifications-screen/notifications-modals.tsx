import { useStored } from '@/state/use-stored';
import { RemoveAllNotificationsModal } from '@/ui/ui-organisms/remove-all-notifications-modal/remove-all-notifications-modal';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';

export function NotificationsModals() {
  const isVisible = useStored(notificationsQuery.showRemoveAllNotificationsModal$);
  return (
    <RemoveAllNotificationsModal
      isVisible={isVisible}
      onRemoveAllNotifications={() => notificationsService.viewAllNotifications()}
      onClose={() => notificationsService.toggleRemoveAllNotificationsModal(false)}
    />
  );
}
