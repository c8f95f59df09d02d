export { NotificationsQuery, notificationsQuery } from './notifications-query';
export { NotificationsService, notificationsService } from './notifications-service';
export {
  type NotificationScope,
  type NotificationSearchView,
  type NotificationsState,
  notificationsInitialState,
  notificationsStore,
} from './notifications-store';
