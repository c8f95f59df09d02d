import { StyleSheet } from 'react-native';
import { useStored } from '@/state/use-stored';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';

const OTHER_VIEW = {
  list: { view: 'map', icon: 'ViewOnMap', label: 'Se kort' },
  map: { view: 'list', icon: 'Close', label: 'Luk kort' },
} as const;

/** Makes room for the homes of a chosen pin. */
export function NotificationSearchResultsViewToggler() {
  const current = useStored(notificationsQuery.search.view$);
  const selectedIDs = useStored(notificationsQuery.search.selectedPinIDs$);
  const cases = useStored(notificationsQuery.search.cases$);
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
