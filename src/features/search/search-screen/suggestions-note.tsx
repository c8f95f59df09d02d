import { StyleSheet, View } from 'react-native';
import type { SearchFiltersScope } from '@/domain/search/search-filters';
import { useObservable } from '@/state/use-observable';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { mobileSearchQuery } from '../mobile-search/mobile-search-query';
import { mobileSearchService } from '../mobile-search/mobile-search-service';
import { mobileSearchStore } from '../mobile-search/mobile-search-store';
import { suggestionState } from './suggestion-state';

type SuggestionsNoteProps = {
  query: string;
  scope: SearchFiltersScope;
  hasTags: boolean;
  /** How many groups are suggested. */
  count: number;
};

/** Tells why nothing is suggested, and what to do about it. */
export function SuggestionsNote({ query, scope, hasTags, count }: SuggestionsNoteProps) {
  const [last] = useObservable(mobileSearchQuery.lastSuggested$, mobileSearchStore.value.lastSuggested);
  const state = suggestionState({ text: query, scope }, last, count);
  if (state === 'shown') return null;
  return (
    <View aria-live="polite" style={styles.note}>
      {state === 'searching' && <Text style={styles.text}>Søger..</Text>}
      {state === 'failed' && (
        <>
          <Text style={styles.text}>Vi kunne ikke hente forslag.</Text>
          <PressArea reach={10} onPress={() => mobileSearchService.suggestAgain()}>
            <Text style={[styles.text, styles.action]}>Prøv igen</Text>
          </PressArea>
        </>
      )}
      {state === 'empty' && (
        <>
          <Text style={[styles.text, styles.title]}>{`Ingen forslag til “${query.trim()}”`}</Text>
          <Text style={styles.hint}>{hintFor(scope, hasTags)}</Text>
        </>
      )}
    </View>
  );
}

function hintFor(scope: SearchFiltersScope, hasTags: boolean) {
  if (scope === 'preview') return 'Vælg først, om du søger boliger til salg, til leje eller solgte boliger.';
  if (hasTags) return 'Du kan kun tilføje steder af samme slags som dem, du har valgt.';
  return 'Tjek stavemåden, eller søg på et postnummer eller en kommune.';
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xs, paddingBottom: SPACING.md },
  text: { ...TYPE.lead, color: COLORS.content.primary },
  title: { width: '100%', fontWeight: 'bold' },
  action: { fontWeight: 'bold', textDecorationLine: 'underline' },
  hint: { ...TYPE.body, color: COLORS.content.secondary },
});
