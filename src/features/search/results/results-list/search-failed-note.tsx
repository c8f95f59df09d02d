import { StyleSheet, View } from 'react-native';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

/** Stands beside results that are not those of the present search. */
export function SearchFailedNote() {
  return (
    <View role="alert" style={styles.note}>
      <Text style={styles.text}>Vi kunne ikke hente boligerne.</Text>
      <PressArea reach={10} onPress={() => mobileSearchService.searchAgain()}>
        <Text style={[styles.text, styles.action]}>Prøv igen</Text>
      </PressArea>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xs },
  text: { ...TYPE.lead, color: COLORS.content.primary },
  action: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
