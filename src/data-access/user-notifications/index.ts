export { UserNotificationsService, userNotificationsService } from './user-notifications-service';
