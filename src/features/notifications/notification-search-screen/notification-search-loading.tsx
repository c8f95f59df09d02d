import { StyleSheet, View } from 'react-native';
import { useObservable } from '@/state/use-observable';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { notificationsQuery } from '../mobile-notifications/notifications-query';

export function NotificationSearchLoading() {
  const [isLoading] = useObservable(notificationsQuery.search.loading$, false);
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
