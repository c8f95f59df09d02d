export { ConfirmationModal } from './confirmation-modal/confirmation-modal';
export { CookieInformationModal } from './cookie-information-modal/cookie-information-modal';
export { DetailModal } from './detail-modal/detail-modal';
export { FilteringModal } from './filtering-modal/filtering-modal';
export { RemoveAllNotificationsModal } from './remove-all-notifications-modal/remove-all-notifications-modal';
