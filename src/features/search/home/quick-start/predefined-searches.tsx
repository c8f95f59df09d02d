import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { openResults } from '@/services/mobile-search/open-results';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { homeQuery } from '../home-query';
import { PREDEFINED_SEARCHES, type PredefinedSearch, predefinedSearchLabel } from './predefined-search';

/** Ready searches, for those who have none of their own yet. */
export function PredefinedSearches({ scope }: { scope: SearchFiltersScope }) {
  const hasSearches = useStored(homeQuery.hasSearches$);
  if (hasSearches) return null;

  const start = (search: PredefinedSearch) => {
    mobileSearchService.setFilters(search);
    openResults();
    userSearchesService.store();
  };
  return (
    <View style={styles.section}>
      <Heading level={2} style={styles.title}>
        Kom hurtigt i gang
      </Heading>
      <View style={styles.row}>
        {PREDEFINED_SEARCHES[scope === 'rent' ? 'rent' : 'on_market'].map((search) => {
          const label = predefinedSearchLabel(search);
          return (
            <PressArea
              key={label}
              reach={2}
              style={styles.button}
              pressedStyle={styles.pressed}
              onPress={() => start(search)}
            >
              <Text style={styles.label}>{label}</Text>
            </PressArea>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.md },
  title: { ...TYPE.title, fontWeight: 'bold', color: COLORS.content.primary },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  button: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: SPACING.md,
    borderWidth: 1,
    borderColor: COLORS.border.greys10,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
    ...SHADOWS.card,
  },
  pressed: { boxShadow: 'none', backgroundColor: COLORS.bg.tag },
  label: { ...TYPE.body, fontWeight: '600', color: COLORS.content.primary },
});
