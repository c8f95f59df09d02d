import { StyleSheet, View } from 'react-native';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';

export function NotificationsLoading() {
  const isFetching = useStored(notificationsQuery.isFetchingNotificationItems$);
  return (
    isFetching && (
      <View style={styles.place}>
        <Loader />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: SPACING.lg, alignSelf: 'center', pointerEvents: 'none' },
});
