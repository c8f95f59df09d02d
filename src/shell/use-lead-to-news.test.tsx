import { renderHook } from '@testing-library/react-native';
import { notificationsQuery } from '@/features/notifications/mobile-notifications/notifications-query';
import { notificationsService } from '@/features/notifications/mobile-notifications/notifications-service';
import { useLeadToNews } from './use-lead-to-news';

jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));

it('leads to the list of all news when there are newer ones, and else to what people were reading', () => {
  const scopes: string[] = [];
  notificationsQuery.scope$.subscribe((scope) => scopes.push(scope));
  notificationsService.toggleScope('favorites');
  const navigate = jest.fn();
  const { result, rerender } = renderHook(useLeadToNews, { initialProps: 2 });
  const tab = () =>
    result.current({ navigation: { isFocused: () => false, navigate } } as unknown as Parameters<
      typeof result.current
    >[0]);
  const press = () => {
    tab().tabPress({ preventDefault: jest.fn() });
    return navigate.mock.calls.length;
  };
  expect(press()).toBe(1);
  expect(scopes.at(-1)).toBe('all');
  tab().blur();
  expect(press()).toBe(1);
  // What was read last is counted as read a moment later.
  rerender(1);
  expect(press()).toBe(1);
  rerender(2);
  expect(press()).toBe(2);
});
