import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/ui/ui-atoms/button/button';
import { NotificationsEmptySection } from '@/ui/ui-molecules/notifications-empty-section/notifications-empty-section';
import { SPACING } from '@/ui-assets/spacing';

/** Takes the place of the homes when the saved search has been deleted on another device. */
export function SearchGone() {
  const { navigate } = useNavigation();
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <NotificationsEmptySection
        icon="NewsNoSearches"
        title="Søgningen er ikke længere gemt"
        description="Derfor er der ikke mere nyt om den. Gem en ny søgning for at få besked igen."
      >
        <View style={styles.button}>
          <Button variant="secondary" onPress={() => navigate('Search')}>
            Lav en søgning her
          </Button>
        </View>
      </NotificationsEmptySection>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', padding: SPACING.lg },
  button: { alignSelf: 'center', width: '100%', maxWidth: 400, marginTop: SPACING.lg },
});
