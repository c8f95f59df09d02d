import { act, renderHook } from '@testing-library/react-native';
import { appQuery } from '@/foundation/mobile-app-state/app-query';
import { navigationRef } from '@/foundation/mobile-app-state/navigation-ref';
import type { RouteName } from '@/foundation/routes';
import { analytics } from '@/platform/analytics/analytics';
import { useScreenReports } from './use-screen-reports';

jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('tells analytics where people went, not where the app started', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const logEvent = jest.spyOn(analytics, 'logEvent').mockResolvedValue();
  const getRoute = jest.spyOn(navigationRef, 'getCurrentRoute');
  jest.spyOn(navigationRef, 'getRootState').mockImplementation();
  const screens: unknown[] = [];
  appQuery.currentScreen$.subscribe((name) => screens.push(name));

  const { result } = renderHook(useScreenReports);
  const show = (name: RouteName) =>
    getRoute.mockReturnValue({ key: name, name } as ReturnType<typeof navigationRef.getCurrentRoute>);
  show('favorites');
  result.current.onReady();
  for (const name of ['More', 'favorites', 'favorites'] as const) {
    show(name);
    result.current.onStateChange();
  }
  await act(async () => {});
  expect(logEvent.mock.calls).toEqual([['navigation', { type: 'view_saved_item_list' }]]);
  expect(screens).toEqual([undefined, 'favorites', 'More', 'favorites']);
});
