import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { UserNotification } from '@/api-client/records/notification';
import { useStored } from '@/state/use-stored';
import { RefreshControl } from '@/ui/ui-atoms/refresh-control/refresh-control';
import { ListFrame } from '@/ui/ui-organisms/list-frame/list-frame';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { UserNotifications } from '@/ui/ui-organisms/user-notifications/user-notifications';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { dayLabel } from './day-label';
import { InfoBlocks } from './info-blocks';
import { useToday } from './use-today';

export function NotificationsList() {
  const list = useRef<FlashListRef<UserNotification>>(null);
  const scope = useStored(notificationsQuery.scope$);
  const days = useStored(notificationsQuery.notificationItems$);
  const isLoading = useStored(notificationsQuery.isFetchingNotificationItems$);
  const hasFailed = useStored(notificationsQuery.hasFetchFailed$);
  useScrollToTop(list);
  return (
    <ListFrame
      ref={list}
      // Another scope begins at the top.
      key={scope}
      state={listState({ count: days.length, isLoading, hasFailed })}
      rows={days}
      extraData={useToday()}
      keyExtractor={dateOf}
      renderItem={renderDay}
      failedTitle="Vi kunne ikke hente dine notifikationer"
      onTryAgain={fetchAgain}
      empty={<InfoBlocks />}
      refreshControl={
        // The page has a loader of its own, which moves nothing.
        <RefreshControl
          refreshing={false}
          tintColor="transparent"
          colors={TRANSPARENT}
          progressBackgroundColor="transparent"
          onRefresh={fetchAgain}
        />
      }
      columnWidth={COLUMN_WIDTH}
      contentContainerStyle={styles.content}
    />
  );
}

const COLUMN_WIDTH = 552;
const TRANSPARENT = ['transparent'];
const dateOf = ({ date }: UserNotification) => date;
const fetchAgain = () => notificationsService.fetchNotifications();

function renderDay({ item: day, extraData: today }: ListRenderItemInfo<UserNotification>) {
  return (
    <UserNotifications
      label={dayLabel(day.date, today)}
      notificationItems={day}
      onPressSearch={(searchID) => notificationsService.viewSearchNotification(searchID, day.date)}
      onPressAddress={({ notificationIDs, addressID, caseID }) =>
        notificationsService.viewAddressNotification(notificationIDs, addressID, caseID)
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: SPACING.lg },
});
