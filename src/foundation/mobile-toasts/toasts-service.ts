import { defer, delay, filter, type MonoTypeOperatorFunction, Subject, tap } from 'rxjs';
import { userQuery } from '@/data-access/user/user-query';
import { FlashMessageType } from '@/domain/shared-constants/flash-message';
import { randomId } from '@/platform/random-id/random-id';
import { addEntities, deleteEntities, setEntities } from '@/state/entity-store';
import { type FlashMessage, toastsStore } from './toasts-store';

/** What an error says. */
type Trouble = Pick<FlashMessage, 'title' | 'message'>;

const CLOSE_AFTER_MS = 2500;

/** Tells people how something that they did has ended. */
export class ToastsService {
  private readonly close$ = new Subject<FlashMessage>();

  constructor() {
    // Each toast has its own time: a newer one neither shortens nor prolongs it.
    this.close$.pipe(delay(CLOSE_AFTER_MS)).subscribe((toast) => this.closeToast(toast));
    this.doForgetUser();
  }

  /** An error stays until somebody closes it; anything else leaves by itself. */
  showToast(message: Omit<FlashMessage, 'id'>): void {
    const toast = { ...message, id: randomId() };
    // Whoever does the same again and again would have the screen covered by one and the same message.
    const others = shownToasts().filter((shown) => !isSame(toast, shown));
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
  takeBackError(trouble: Trouble, subject = ''): void {
    const error = findError(trouble);
    if (!error) return;
    const subjects = error.subjects?.filter(({ id }) => id !== subject) ?? [];
    if (subjects.length > 0) toastsStore.update(addEntities({ ...error, subjects }));
    else this.closeToast(error);
  }

  /** Shows the error when an attempt fails, and takes it back with the next one at the same subject. A name tells which. */
  tellFailure<Result>(
    trouble: Trouble,
    subject = '',
    nameNow?: () => string,
  ): MonoTypeOperatorFunction<Result> {
    return (attempt$) =>
      defer(() => {
        this.takeBackError(trouble, subject);
        return attempt$.pipe(
          tap({ error: () => this.showFailure(trouble, { id: subject, name: nameNow?.() }) }),
        );
      });
  }

  /** Names all whom one and the same error is about, each of them once. */
  showFailure(trouble: Trouble, subject: { id: string; name?: string }): void {
    const told = findError(trouble)?.subjects ?? [];
    const others = told.filter(({ id, name }) => id !== subject.id || name !== subject.name);
    this.showError(trouble);
    const error = findError(trouble);
    if (error) toastsStore.update(addEntities({ ...error, subjects: [...others, subject] }));
  }

  closeToast({ id }: Partial<FlashMessage>): void {
    if (id && toastsStore.hasEntity(id)) toastsStore.update(deleteEntities(id));
  }

  /** Not before the next one signs in: whose session has ended by itself is still to read what came to nothing. */
  private doForgetUser() {
    userQuery.user$.pipe(filter(Boolean)).subscribe(() => {
      for (const toast of shownToasts()) if (!toast.isImpersonal) this.closeToast(toast);
    });
  }
}

function shownToasts() {
  return [...toastsStore.value.entities.values()];
}

function findError(trouble: Trouble) {
  const { title, message } = trouble;
  return shownToasts().find(
    (shown) => shown.type === FlashMessageType.Error && shown.title === title && shown.message === message,
  );
}

function isSame(one: FlashMessage, other: FlashMessage) {
  return (['type', 'title', 'message', 'imageUrl'] as const).every((field) => one[field] === other[field]);
}

export const toastsService = new ToastsService();
