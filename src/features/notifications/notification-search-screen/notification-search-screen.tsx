import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useClosedByBack } from '@/foundation/mobile-hooks/use-closed-by-back';
import { useStored } from '@/state/use-stored';
import { Behind } from '@/ui/ui-atoms/behind/behind';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { NotificationSearchHeader } from './notification-search-header';
import { NotificationSearchLoading } from './notification-search-loading';
import { NotificationSearchResultsViewToggler } from './notification-search-results-view-toggler';
import { SearchList } from './search-list';
import { SearchMap } from './search-map';

/** The homes behind the news about a saved search. */
export function NotificationSearchScreen() {
  const view = useStored(notificationsQuery.search.view$);
  useClosedByBack(view === 'map', closeMap);
  const { goBack } = useNavigation();
  useEffect(() => {
    const closing = notificationsQuery.searchClosed$.subscribe(() => goBack());
    return () => closing.unsubscribe();
  }, [goBack]);
  return (
    <Page.Container backgroundColor={COLORS.bg.page}>
      {view === 'list' && (
        <Page.Header backgroundColor={COLORS.bg.page}>
          <NotificationSearchHeader />
        </Page.Header>
      )}
      <View style={styles.content}>
        <Behind isBehind={view === 'map'}>
          <SearchList />
        </Behind>
        {view === 'map' && <SearchMap />}
        <NotificationSearchLoading />
        <NotificationSearchResultsViewToggler />
      </View>
    </Page.Container>
  );
}

const closeMap = () => notificationsService.setSearchView('list');

const styles = StyleSheet.create({ content: { flex: 1 } });
