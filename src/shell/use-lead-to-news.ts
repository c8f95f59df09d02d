import type { BottomTabScreenProps } from '@react-navigation/bottom-tabs';
import { useCallback, useEffect, useRef } from 'react';
import { notificationsService } from '@/features/notifications/mobile-notifications/notifications-service';
import type { TabRoutes } from '@/foundation/routes';

/**
 * A number at the tab that has grown promises something new, which is neither in the news that were open last nor among some
 * of them. Otherwise people find what they were reading.
 */
export function useLeadToNews(unreadCount: number) {
  const count = useRef(unreadCount);
  const fewestSinceLeft = useRef(0);
  useEffect(() => {
    count.current = unreadCount;
    fewestSinceLeft.current = Math.min(fewestSinceLeft.current, unreadCount);
  }, [unreadCount]);

  return useCallback(
    ({ navigation }: BottomTabScreenProps<TabRoutes>) => ({
      blur: () => {
        fewestSinceLeft.current = count.current;
      },
      tabPress: (event: { preventDefault: () => void }) => {
        if (navigation.isFocused() || count.current <= fewestSinceLeft.current) return;
        event.preventDefault();
        notificationsService.toggleScope('all');
        navigation.navigate('Notifications', { screen: 'NotificationsIndex' });
      },
    }),
    [],
  );
}
