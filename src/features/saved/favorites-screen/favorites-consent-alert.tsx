import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useStored } from '@/state/use-stored';
import { ConsentAlert } from '@/ui/ui-organisms/consent-alert/consent-alert';
import { SPACING } from '@/ui-assets/spacing';
import { favoritesScreenService } from './favorites-screen-service';

/** Asks for leave to send news about the things that are on screen. */
export function FavoritesConsentAlert() {
  const { navigate } = useNavigation();
  const activeTab = useStored(favoritesScreenService.activeTab$);
  const isAskedForHomes = useStored(favoritesScreenService.showAddressesConsentAlert$);
  const isAskedForSearches = useStored(favoritesScreenService.showSearchesConsentAlert$);
  const giveConsent = () => navigate('More', { screen: 'MoreConsent' });

  if (activeTab === 'searches' && isAskedForSearches) {
    return (
      <Animated.View key="searches" entering={ENTERING} exiting={FadeOutDown} style={styles.alert}>
        <ConsentAlert
          label="Giv os lov til at sende dig nyt om dine gemte søgninger."
          onPress={giveConsent}
          onRemove={() => favoritesScreenService.toggleShowSearchesConsentAlert()}
        />
      </Animated.View>
    );
  }
  if (activeTab === 'addresses' && isAskedForHomes) {
    return (
      <Animated.View key="addresses" entering={ENTERING} exiting={FadeOutDown} style={styles.alert}>
        <ConsentAlert
          label="Giv os lov til sende dig nyt om dine gemte boliger."
          onPress={giveConsent}
          onRemove={() => favoritesScreenService.toggleShowAddressesConsentAlert()}
        />
      </Animated.View>
    );
  }
  return null;
}

const ENTERING = FadeInDown.delay(200).duration(250);

const styles = StyleSheet.create({ alert: { marginBottom: SPACING.md } });
