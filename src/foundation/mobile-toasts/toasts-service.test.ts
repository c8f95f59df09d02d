import { NEVER, type Observable, Subject, throwError } from 'rxjs';
import { UserProvider } from '@/data-access/user/user';
import { usersService } from '@/data-access/user/users-service';
import { reset } from '@/state/entity-store';
import { toastsQuery } from './toasts-query';
import { toastsService } from './toasts-service';
import { type FlashMessage, toastsStore } from './toasts-store';

let shown: readonly FlashMessage[];
toastsQuery.toasts$.subscribe((toasts) => {
  shown = toasts;
});
const titles = () => shown.map(({ title }) => title);

beforeEach(() => {
  jest.useFakeTimers();
  toastsStore.update(reset());
});
afterEach(() => jest.useRealTimers());

it('shows the newest toast first and gives each its own 2.5 seconds', () => {
  toastsService.showSuccess({ title: 'Gemt', message: '' });
  jest.advanceTimersByTime(1000);
  toastsService.showToast({ title: 'Opdateret', message: '' });
  expect(titles()).toEqual(['Opdateret', 'Gemt']);
  jest.advanceTimersByTime(1500);
  expect(titles()).toEqual(['Opdateret']);
  jest.advanceTimersByTime(1000);
  expect(titles()).toEqual([]);
});

it('keeps an error until it is closed', () => {
  toastsService.showError({ title: 'Fejl', message: '', type: 'success' });
  toastsService.showSuccess({ title: 'Gemt', message: '' });
  jest.advanceTimersByTime(60_000);
  expect(shown).toEqual([expect.objectContaining({ title: 'Fejl', type: 'error' })]);
  toastsService.closeToast({});
  expect(titles()).toEqual(['Fejl']);
  toastsService.closeToast(shown[0] ?? {});
  expect(titles()).toEqual([]);
});

it.each(['showError', 'showSuccess'] as const)(
  'shows only once, and in front, what %s tells again',
  (show) => {
    toastsService[show]({ title: 'Søgning', message: 'Opdateret' });
    toastsService[show]({ title: 'Søgning', message: 'Gemt' });
    toastsService[show]({ title: 'Søgning', message: 'Opdateret' });
    expect(shown.map(({ message }) => message)).toEqual(['Opdateret', 'Gemt']);
  },
);

it('tells that an attempt has failed until the next one begins', () => {
  const answer$ = new Subject<void>();
  const attempt$ = answer$.pipe(toastsService.tellFailure({ title: 'Fejl', message: 'Prøv igen' }));
  toastsService.showError({ title: 'Fejl', message: 'En anden' });
  attempt$.subscribe({ error: () => {} });
  answer$.error(new Error('No connection'));
  expect(shown.map(({ message }) => message)).toEqual(['Prøv igen', 'En anden']);
  toastsService.tellFailure({ title: 'Fejl', message: 'Prøv igen' })(new Subject()).subscribe();
  expect(shown.map(({ message }) => message)).toEqual(['En anden']);
});

it('keeps an error until each thing that it speaks of was tried anew', () => {
  const trouble = { title: 'Fejl', message: '' };
  const attempt = (subject: string, result$: Observable<unknown>) =>
    result$.pipe(toastsService.tellFailure(trouble, subject)).subscribe({ error: () => {} });
  const failure$ = throwError(() => new Error('No connection'));
  attempt('one', failure$);
  attempt('other', failure$);
  expect(titles()).toEqual(['Fejl']);
  attempt('one', NEVER);
  attempt('third', NEVER);
  expect(titles()).toEqual(['Fejl']);
  attempt('other', NEVER);
  expect(titles()).toEqual([]);
});

it('shows the next user nothing that concerns the things of the last one', () => {
  const signIn = (id: string) =>
    usersService.setUser({ id, username: id, name: '', favoritesCount: 0, provider: UserProvider.Email });
  const trouble = { title: 'Vi mistede forbindelsen', message: '', isImpersonal: true };
  signIn('ida');
  toastsService.showError(trouble);
  toastsService.showError({ title: 'Boligen kunne ikke gemmes', message: '' });
  // The session has ended by itself.
  usersService.setUser(undefined);
  expect(titles()).toEqual(['Boligen kunne ikke gemmes', trouble.title]);
  signIn('bo');
  expect(titles()).toEqual([trouble.title]);
});
