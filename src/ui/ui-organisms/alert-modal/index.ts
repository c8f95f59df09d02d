export { AlertModal } from './alert-modal';
