import { StyleSheet, View } from 'react-native';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { NotificationsHeader } from './notifications-header';
import { NotificationsList } from './notifications-list';
import { NotificationsLoading } from './notifications-loading';
import { NotificationsModals } from './notifications-modals';

/** What is new about the user's saved homes and searches, day by day. */
export function NotificationsScreen() {
  return (
    <Page.Container backgroundColor={COLORS.white}>
      <Page.Header backgroundColor={COLORS.white} style={styles.header}>
        <NotificationsHeader />
      </Page.Header>
      <View style={styles.content}>
        <NotificationsList />
        <NotificationsLoading />
        <NotificationsModals />
      </View>
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  header: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: SPACING.lg,
    paddingTop: SPACING.md,
  },
  content: { flex: 1, backgroundColor: COLORS.bg.page },
});
