import { StyleSheet, View } from 'react-native';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { MovingRoom } from '@/ui/ui-atoms/moving-room/moving-room';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { NotificationScopeTabs } from './notification-scope-tabs';
import { NotificationsConsentAlert } from './notifications-consent-alert';

export function NotificationsHeader() {
  const unreadCount = useStored(notificationsQuery.totalNotificationsCount$);
  const isAllRead = unreadCount === 0;
  return (
    <>
      <MovingRoom>
        <NotificationsConsentAlert />
      </MovingRoom>
      <View style={styles.row}>
        <Icon name="Notifications" style={styles.icon} />
        <Heading level={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.title}>
          Notifikationer
        </Heading>
        <PressArea
          disabled={isAllRead}
          style={styles.clear}
          onPress={() => notificationsService.toggleRemoveAllNotificationsModal(true)}
        >
          <Text style={[styles.clearText, isAllRead && styles.disabled]}>Ryd</Text>
        </PressArea>
      </View>
      <NotificationScopeTabs />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, marginBottom: SPACING.xs },
  icon: { color: COLORS.content.primary },
  title: { ...TYPE.title, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  clear: { alignItems: 'flex-end', justifyContent: 'center', minWidth: TOUCH_TARGET, height: TOUCH_TARGET },
  clearText: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  disabled: { color: COLORS.content.greys7 },
});
