import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import type { ScreenProps } from '@/foundation/routes';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { useStored } from '@/state/use-stored';
import { Behind } from '@/ui/ui-atoms/behind/behind';
import { ButtonGroup } from '@/ui/ui-atoms/button-group/button-group';
import { UnseenHeading } from '@/ui/ui-atoms/heading/unseen-heading';
import { MovingRoom } from '@/ui/ui-atoms/moving-room/moving-room';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { FavoriteAddressesList } from './favorite-addresses-list';
import { FavoriteAddressesMap } from './favorite-addresses-map';
import { FavoritesConsentAlert } from './favorites-consent-alert';
import { DEFAULT_ACTIVE_TAB, type FavoritesTab, favoritesScreenService } from './favorites-screen-service';
import { MapToggleButton } from './map-toggle-button';
import type { LookedAtHome } from './use-looked-at-home';
import { UserSearchesList } from './user-searches-list';

const PAGE_GROUPS: Record<FavoritesTab, TrackingPageGroup> = {
  addresses: TrackingPageGroup.SavedProperties,
  searches: TrackingPageGroup.SavedSearches,
};

/** All that the user has saved: homes, as a list or on a map, and searches. */
export function FavoritesScreen() {
  const { params } = useRoute<ScreenProps<'favorites'>['route']>();
  const { showSplitView } = useDeviceInfo();
  const activeTab = useStored(favoritesScreenService.activeTab$);
  const lastLook = useRef<LookedAtHome>(undefined);
  const isMapShown = useStored(mobileFavoritesQuery.ui.showMap$);

  // Every link brings parameters of its own, also one that was followed before.
  useEffect(() => {
    favoritesScreenService.updateActiveTab(params?.tab ?? DEFAULT_ACTIVE_TAB);
  }, [params]);
  useEffect(reportTabs, []);

  return (
    <Page.Container backgroundColor={COLORS.white}>
      <Page.Header
        backgroundColor={COLORS.white}
        style={[styles.header, showSplitView && styles.wideMargins]}
      >
        <UnseenHeading title="Gemt" />
        <MovingRoom>
          <FavoritesConsentAlert />
        </MovingRoom>
        <ButtonGroup
          groups={favoritesScreenService.tabs}
          activeKey={activeTab}
          onChange={(tab) => favoritesScreenService.updateActiveTab(tab)}
        />
      </Page.Header>
      <View style={styles.content}>
        {activeTab === 'searches' && <UserSearchesList />}
        {activeTab === 'addresses' && (
          <>
            <Behind isBehind={isMapShown}>
              <FavoriteAddressesList lastLook={lastLook} />
            </Behind>
            {isMapShown && <FavoriteAddressesMap />}
          </>
        )}
        <MapToggleButton />
      </View>
    </Page.Container>
  );
}

/** From the service, which a link has told of its tab before: the one of the first render nobody gets to see. */
function reportTabs() {
  const reporting = favoritesScreenService.activeTab$.subscribe((tab) =>
    trackingService.logPageGroup(PAGE_GROUPS[tab]),
  );
  return () => reporting.unsubscribe();
}

const styles = StyleSheet.create({
  header: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 600,
    paddingHorizontal: SPACING.lg,
    paddingVertical: SPACING.md,
  },
  wideMargins: { paddingHorizontal: SPACING.xxl },
  content: { flex: 1, backgroundColor: COLORS.bg.page },
});
