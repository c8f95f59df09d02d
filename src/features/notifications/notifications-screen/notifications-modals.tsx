import { useObservable } from '@/state/use-observable';
import { RemoveAllNotificationsModal } from '@/ui/ui-organisms/remove-all-notifications-modal/remove-all-notifications-modal';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';

export function NotificationsModals() {
  const [isVisible] = useObservable(notificationsQuery.showRemoveAllNotificationsModal$, false);
  return (
    <RemoveAllNotificationsModal
      isVisible={isVisible}
      onRemoveAllNotifications={() => notificationsService.viewAllNotifications()}
      onClose={() => notificationsService.toggleRemoveAllNotificationsModal(false)}
    />
  );
}
