import { StyleSheet } from 'react-native';
import { useStored } from '@/state/use-stored';
import { ConsentQuestion } from '@/ui/connected/consent-question/consent-question';
import { SPACING } from '@/ui-assets/spacing';
import { favoritesScreenService } from './favorites-screen-service';

/** Asks for leave to send news about the things that are on screen. */
export function FavoritesConsentAlert() {
  const activeTab = useStored(favoritesScreenService.activeTab$);
  const isAskedForHomes = useStored(favoritesScreenService.showAddressesConsentAlert$);
  const isAskedForSearches = useStored(favoritesScreenService.showSearchesConsentAlert$);
  if (activeTab === 'searches' && isAskedForSearches) {
    return (
      <ConsentQuestion
        about="searches"
        style={styles.alert}
        onClose={() => favoritesScreenService.toggleShowSearchesConsentAlert()}
      />
    );
  }
  if (activeTab === 'addresses' && isAskedForHomes) {
    return (
      <ConsentQuestion
        about="homes"
        style={styles.alert}
        onClose={() => favoritesScreenService.toggleShowAddressesConsentAlert()}
      />
    );
  }
  return null;
}

const styles = StyleSheet.create({ alert: { marginBottom: SPACING.md } });
