import { StyleSheet, View } from 'react-native';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { notificationsQuery } from '../mobile-notifications/notifications-query';

export function NotificationSearchLoading() {
  const isLoading = useStored(notificationsQuery.search.loading$);
  return (
    isLoading && (
      <View style={styles.place}>
        <Loader />
      </View>
    )
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: 120, alignSelf: 'center', pointerEvents: 'none' },
});
