import { delay, Subject } from 'rxjs';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { randomId } from '@/platform/random-id/random-id';
import { deleteEntities, setEntities } from '@/state/entity-store';
import { type FlashMessage, toastsStore } from './toasts-store';

const CLOSE_AFTER_MS = 2500;

/** Tells people how something that they did has ended. */
export class ToastsService {
  private readonly close$ = new Subject<FlashMessage>();

  constructor() {
    // Each toast has its own time: a newer one neither shortens nor prolongs it.
    this.close$.pipe(delay(CLOSE_AFTER_MS)).subscribe((toast) => this.closeToast(toast));
  }

  /** An error stays until somebody closes it; anything else leaves by itself. */
  showToast(message: Omit<FlashMessage, 'id'>): void {
    const toast = { ...message, id: randomId() };
    // Whoever tries again and again would have the screen covered by one and the same error.
    const others = [...toastsStore.value.entities.values()].filter((shown) => !isSameError(shown, toast));
    toastsStore.update(setEntities([toast, ...others]));
    if (toast.type !== FlashMessageType.Error) this.close$.next(toast);
  }

  showError(message: Omit<FlashMessage, 'id'>): void {
    this.showToast({ ...message, type: FlashMessageType.Error });
  }

  showSuccess(message: Omit<FlashMessage, 'id'>): void {
    this.showToast({ ...message, type: FlashMessageType.Success });
  }

  /** For what is tried anew: that it failed the last time no longer matters. */
  takeBackError(title: string): void {
    const errors = [...toastsStore.value.entities.values()].filter(
      (shown) => shown.type === FlashMessageType.Error && shown.title === title,
    );
    for (const error of errors) this.closeToast(error);
  }

  closeToast({ id }: Partial<FlashMessage>): void {
    if (id && toastsStore.hasEntity(id)) toastsStore.update(deleteEntities(id));
  }
}

function isSameError(shown: FlashMessage, { type, title, message }: FlashMessage) {
  return (
    type === FlashMessageType.Error &&
    shown.type === type &&
    shown.title === title &&
    shown.message === message
  );
}

export const toastsService = new ToastsService();
