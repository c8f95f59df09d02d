import { useScrollToTop } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { useStatusBarHeight } from '@/platform/status-bar/use-status-bar-height';
import { authQuery } from '@/services/mobile-auth/auth-query';
import { useStored } from '@/state/use-stored';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { MovingRoom } from '@/ui/ui-atoms/moving-room/moving-room';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { Avatar } from './avatar';
import { LinkSections } from './link-sections';
import { MoreConsentAlert } from './more-consent-alert';
import { MoreFooter } from './more-footer';
import { MoreModals } from './more-modals';

/** The user's account, and ways to the portal's web site. */
export function MoreScreen() {
  const scroller = useRef<ScrollViewInstance>(null);
  const isDeleting = useStored(authQuery.deletionPending$);
  const paddingTop = useStatusBarHeight() + SPACING.xl;
  useEffect(() => trackingService.logPageGroup(TrackingPageGroup.More), []);
  useScrollToTop(scroller);
  return (
    <Page.Container backgroundColor={COLORS.bg.page} loading={isDeleting}>
      <ScrollView ref={scroller} contentContainerStyle={[styles.page, { paddingTop }]}>
        <View style={styles.column}>
          <UnseenHeading title="Mere" />
          <Avatar />
          <MovingRoom style={styles.alert}>
            <MoreConsentAlert />
          </MovingRoom>
          <LinkSections />
          <MoreFooter />
        </View>
      </ScrollView>
      <MoreModals />
    </Page.Container>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: SPACING.lg, paddingBottom: SPACING.xl },
  column: { alignSelf: 'center', gap: SPACING.lg, width: '100%', maxWidth: 600 },
  // The alert brings its own distance, and takes it along.
  alert: { marginTop: -SPACING.lg },
});
