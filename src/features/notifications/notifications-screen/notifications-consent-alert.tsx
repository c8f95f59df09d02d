import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { userQuery } from '@/data-access/user/user-query';
import { useStored } from '@/state/use-stored';
import { ConsentAlert } from '@/ui/ui-organisms/consent-alert/consent-alert';
import { SPACING } from '@/ui-assets/spacing';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';

/** Asks for leave to send the news that this page would show. */
export function NotificationsConsentAlert() {
  const { navigate } = useNavigation();
  const scope = useStored(notificationsQuery.scope$);
  // Not known before the profile has been read, and nobody is asked for what they may have given.
  const consent = useStored(userQuery.consent$);
  const isAskedForHomes = useStored(notificationsQuery.showAddressesConsentAlert$);
  const isAskedForSearches = useStored(notificationsQuery.showSearchesConsentAlert$);
  if (!consent) return null;

  const giveConsent = () => navigate('More', { screen: 'MoreConsent' });
  if (scope !== 'favorites' && isAskedForSearches && !consent.searches) {
    return (
      <Animated.View key="searches" entering={ENTERING} exiting={FadeOutDown} style={styles.alert}>
        <ConsentAlert
          label="Giv os lov til at sende dig nyt om dine gemte søgninger."
          onPress={giveConsent}
          onRemove={() => notificationsService.toggleSearchesConsentAlert(false)}
        />
      </Animated.View>
    );
  }
  if (scope !== 'savedSearches' && isAskedForHomes && !consent.favorites) {
    return (
      <Animated.View key="homes" entering={ENTERING} exiting={FadeOutDown} style={styles.alert}>
        <ConsentAlert
          label="Giv os lov til sende dig nyt om dine gemte boliger."
          onPress={giveConsent}
          onRemove={() => notificationsService.toggleAddressesConsentAlert(false)}
        />
      </Animated.View>
    );
  }
  return null;
}

const ENTERING = FadeInDown.delay(200).duration(250);

const styles = StyleSheet.create({ alert: { marginBottom: SPACING.xs } });
