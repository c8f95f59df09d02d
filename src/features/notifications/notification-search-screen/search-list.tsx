import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useStored } from '@/state/use-stored';
import { TitledHomes } from '@/ui/connected/titled-homes/titled-homes';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { listState } from '@/ui/ui-organisms/list-frame/list-state';
import { formatSavedSearchNotificationLabel } from '@/ui/ui-organisms/user-notifications/notification-texts';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { SearchGone } from './search-gone';
import { toSearchRows } from './search-rows';

export function SearchList() {
  const cases = useStored(notificationsQuery.search.cases$);
  const isLoading = useStored(notificationsQuery.search.loading$);
  const hasFailed = useStored(notificationsQuery.search.hasFailed$);
  const isSearchGone = useStored(notificationsQuery.search.isSearchGone$);
  const search = useStored(notificationsQuery.currentNotificationSearch$);
  const rows = useMemo(() => toSearchRows(cases), [cases]);
  return (
    <TitledHomes
      // Another search begins at the top.
      key={search?.savedSearchID}
      state={listState({ count: rows.length, isLoading, hasFailed })}
      rows={rows}
      failedTitle="Vi kunne ikke hente boligerne"
      onTryAgain={tryAgain}
      empty={
        isSearchGone ? (
          <SearchGone />
        ) : (
          <Text style={styles.empty}>Boligerne er ikke længere på markedet.</Text>
        )
      }
      ListHeaderComponent={<SearchListHeader />}
      contentContainerStyle={styles.content}
    />
  );
}

/** What was searched for, and what came of it. */
function SearchListHeader() {
  const search = useStored(notificationsQuery.currentNotificationSearch$);
  if (!search) return null;
  return (
    <View style={styles.header}>
      <Text style={styles.name}>{search.savedSearchName}</Text>
      <Heading level={1} style={styles.summary}>
        {formatSavedSearchNotificationLabel(search)}
      </Heading>
    </View>
  );
}

const tryAgain = () => notificationsService.reloadSearchNotification();

const styles = StyleSheet.create({
  content: { paddingHorizontal: SPACING.lg },
  header: { gap: SPACING.xxs, paddingTop: SPACING.xs, paddingBottom: SPACING.xl },
  name: { ...TYPE.body, color: COLORS.content.secondary },
  summary: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
  empty: { ...TYPE.body, padding: SPACING.lg, textAlign: 'center', color: COLORS.content.secondary },
});
