import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import type { SuggestionState } from './suggestion-state';

type SuggestionsNoteProps = {
  state: SuggestionState;
  /** What was typed. */
  query: string;
  /** What else to try where nothing was found, or why not all of it is suggested. */
  hint: string;
  onTryAgain: () => void;
};

/** Tells why nothing is suggested, and what to do about it. */
export function SuggestionsNote({ state, query, hint, onTryAgain }: SuggestionsNoteProps) {
  if (state === 'shown') return null;
  return (
    <View aria-live="polite" style={styles.note}>
      {state === 'searching' && <Text style={styles.text}>Søger..</Text>}
      {state === 'failed' && (
        <>
          <Text style={styles.text}>Vi kunne ikke hente forslag.</Text>
          <PressArea reach={10} onPress={onTryAgain}>
            <Text style={[styles.text, styles.action]}>Prøv igen</Text>
          </PressArea>
        </>
      )}
      {state === 'empty' && (
        <Text style={[styles.text, styles.title]}>{`Ingen forslag til “${query.trim()}”`}</Text>
      )}
      {(state === 'empty' || state === 'partial') && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', flexWrap: 'wrap', columnGap: SPACING.xs, paddingBottom: SPACING.md },
  text: { ...TYPE.lead, color: COLORS.content.primary },
  title: { width: '100%', fontWeight: 'bold' },
  action: { fontWeight: 'bold', textDecorationLine: 'underline' },
  hint: { ...TYPE.body, color: COLORS.content.secondary },
});
