import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { IllustratedIntroduction } from '@/ui/ui-molecules/illustrated-introduction/illustrated-introduction';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';

/** Takes the place of a list that has nothing to show because its search failed. */
export function SearchFailedPage() {
  return (
    <IllustratedIntroduction
      illustration="no_connection"
      width={112}
      height={112}
      title="Vi kunne ikke hente boligerne"
      text="Der skete desværre en fejl. Prøv igen om lidt."
    >
      <View style={styles.action}>
        <Button variant="secondary" onPress={() => mobileSearchService.searchAgain()}>
          Prøv igen
        </Button>
      </View>
    </IllustratedIntroduction>
  );
}

const styles = StyleSheet.create({ action: { marginTop: 24 } });
