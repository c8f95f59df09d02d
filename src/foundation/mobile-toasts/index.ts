export { Toasts } from '@/ui/hosts/toast-host/toasts';
export { ToastsQuery, toastsQuery } from './toasts-query';
export { ToastsService, toastsService } from './toasts-service';
export { type FlashMessage, toastsStore } from './toasts-store';
