import { NotificationSearchScreen } from '@/features/notifications/notification-search-screen/notification-search-screen';
import { NotificationsScreen } from '@/features/notifications/notifications-screen/notifications-screen';
import type { NotificationsRoutes as Routes } from '@/foundation/routes';
import { ScreenStack, type ScreensOf } from './screen-stack';

const SCREENS: ScreensOf<keyof Routes> = {
  NotificationsIndex: NotificationsScreen,
  NotificationsSearch: NotificationSearchScreen,
};

export function NotificationsRoutes() {
  return <ScreenStack screens={SCREENS} />;
}
