import { createStore } from '@/state/entity-store';
import { ToastsQuery } from './toasts-query';
import { ToastsService } from './toasts-service';
import type { FlashMessage } from './toasts-store';

let service: ToastsService;
let shown: readonly FlashMessage[];
const titles = () => shown.map(({ title }) => title);

beforeEach(() => {
  jest.useFakeTimers();
  const store = createStore<object, FlashMessage>({ name: 'toasts', initialState: {} });
  service = new ToastsService(store);
  new ToastsQuery(store).toasts$.subscribe((toasts) => {
    shown = toasts;
  });
});
afterEach(() => jest.useRealTimers());

it('shows the newest toast first and gives each its own 2.5 seconds', () => {
  service.showSuccess({ title: 'Gemt', message: '' });
  jest.advanceTimersByTime(1000);
  service.showToast({ title: 'Opdateret', message: '' });
  expect(titles()).toEqual(['Opdateret', 'Gemt']);
  jest.advanceTimersByTime(1500);
  expect(titles()).toEqual(['Opdateret']);
  jest.advanceTimersByTime(1000);
  expect(titles()).toEqual([]);
});

it('keeps an error until it is closed', () => {
  service.showError({ title: 'Fejl', message: '', type: 'success' });
  service.showSuccess({ title: 'Gemt', message: '' });
  jest.advanceTimersByTime(60_000);
  expect(shown).toEqual([expect.objectContaining({ title: 'Fejl', type: 'error' })]);
  service.closeToast({});
  expect(titles()).toEqual(['Fejl']);
  service.closeToast(shown[0] ?? {});
  expect(titles()).toEqual([]);
});
