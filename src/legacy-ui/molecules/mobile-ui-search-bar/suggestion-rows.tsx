import { ActivityIndicator, StyleSheet } from 'react-native';
import { findMatches } from '@/ui/ui-molecules/search-suggestions/find-matches';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { MobileUiText } from '../../atoms/mobile-ui-text/mobile-ui-text';
import { Pressable } from '../../atoms/pressable/pressable';
import { locale } from '../../da';
import { colors } from '../../tokens/colors';
import { iconSizes, spacings } from '../../tokens/sizes';
import type { SearchBarSuggestion } from './mobile-ui-search-bar';

type SuggestionRowsProps = {
  suggestions: readonly SearchBarSuggestion[];
  /** What was typed: red wherever it occurs. */
  text: string;
  isLoading: boolean;
  onChoose: (suggestion: SearchBarSuggestion) => void;
};

/** So few letters may still become anything. */
const TOO_SHORT = 2;

export function SuggestionRows({ suggestions, text, isLoading, onChoose }: SuggestionRowsProps) {
  return (
    <>
      {suggestions.map((suggestion, index) => (
        <Pressable
          key={`${suggestion.group} ${suggestion.title}`}
          style={[styles.row, index === 0 && styles.first]}
          contentStyle={styles.content}
          onPress={() => onChoose(suggestion)}
        >
          <MobileUiIcon name="marker_outline" style={styles.icon} />
          <MobileUiText type="large" numberOfLines={1} textStyle={styles.title}>
            {findMatches(suggestion.title, text).map((piece, place) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text have no other identity
              <MobileUiText key={place} type="large" color={piece.isMatch ? colors.red : undefined}>
                {piece.text}
              </MobileUiText>
            ))}
          </MobileUiText>
        </Pressable>
      ))}
      {isLoading && <ActivityIndicator size="small" color={colors.red} style={styles.end} />}
      {!isLoading && suggestions.length === 0 && text.length > TOO_SHORT && (
        <MobileUiText color={colors.darkGray} textStyle={styles.end}>
          {locale.filters.noResults}
        </MobileUiText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    justifyContent: 'center',
    height: 46,
    paddingHorizontal: spacings.mini,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
  },
  first: { backgroundColor: colors.grayBackground },
  content: { flexDirection: 'row', alignItems: 'center', gap: spacings.tiny },
  icon: { width: iconSizes.mediumSmall, height: iconSizes.mediumSmall, color: colors.darkGray },
  title: { flexShrink: 1 },
  end: { padding: spacings.small, textAlign: 'center' },
});
