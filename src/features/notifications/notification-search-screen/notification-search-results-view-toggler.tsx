import { StyleSheet } from 'react-native';
import { useObservable } from '@/state/use-observable';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import { notificationsInitialState } from '../mobile-notifications/notifications-store';

const NO_IDS: readonly string[] = [];
const NO_CASES = notificationsInitialState.search.cases;

const OTHER_VIEW = {
  list: { view: 'map', icon: 'ViewOnMap', label: 'Se kort' },
  map: { view: 'list', icon: 'Close', label: 'Luk kort' },
} as const;

/** Makes room for the homes of a chosen pin. */
export function NotificationSearchResultsViewToggler() {
  const [current] = useObservable(notificationsQuery.search.view$, 'list');
  const [selectedIDs] = useObservable(notificationsQuery.search.selectedPinIDs$, NO_IDS);
  const [cases] = useObservable(notificationsQuery.search.cases$, NO_CASES);
  const hasHomes = Object.values(cases).some((homes) => homes.length > 0);
  if (selectedIDs.length > 0 || (!hasHomes && current === 'list')) return null;
  const { view, ...look } = OTHER_VIEW[current];
  return (
    <MapButton
      variant="primary"
      {...look}
      style={styles.button}
      onPress={() => notificationsService.setSearchView(view)}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', bottom: SPACING.lg, alignSelf: 'center' },
});
