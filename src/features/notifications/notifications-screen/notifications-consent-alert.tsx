import { StyleSheet } from 'react-native';
import { userQuery } from '@/data-access/user/user-query';
import { useStored } from '@/state/use-stored';
import { ConsentQuestion } from '@/ui/connected/consent-question/consent-question';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';

/** Asks for leave to send the news that this page would show. */
export function NotificationsConsentAlert() {
  const scope = useStored(notificationsQuery.scope$);
  // Not known before the profile has been read, and nobody is asked for what they may have given.
  const consent = useStored(userQuery.consent$);
  const isAskedForHomes = useStored(notificationsQuery.showAddressesConsentAlert$);
  const isAskedForSearches = useStored(notificationsQuery.showSearchesConsentAlert$);
  if (!consent) return null;

  if (scope !== 'favorites' && isAskedForSearches && !consent.searches) {
    return (
      <ConsentQuestion
        about="searches"
        style={styles.alert}
        onClose={() => notificationsService.toggleSearchesConsentAlert(false)}
      />
    );
  }
  if (scope !== 'savedSearches' && isAskedForHomes && !consent.favorites) {
    return (
      <ConsentQuestion
        about="homes"
        style={styles.alert}
        onClose={() => notificationsService.toggleAddressesConsentAlert(false)}
      />
    );
  }
  return null;
}

const styles = StyleSheet.create({ alert: { marginBottom: SPACING.xs } });
