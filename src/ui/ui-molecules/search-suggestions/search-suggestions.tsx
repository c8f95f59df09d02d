import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { findMatches } from './find-matches';

/** Half a word may be the beginning of several places. Whoever does not send it off may not mean the first of them. */
export type SelectFirst = (isSentOff?: boolean) => void;

type SearchSuggestionsProps = {
  /**
   * For whoever sends the typed text off instead: selects the one of that name, or the first one. As soon as it comes, if
   * there is none yet.
   */
  ref?: Ref<SelectFirst>;
  suggestionGroups: readonly AutocompleteGroup[];
  /** What was typed: shown in bold wherever it occurs. */
  query: string;
  /** The suggestions are those of a text typed before, as far as they fit. The first one is not what is looked for. */
  isOutdated?: boolean;
  onSelectSuggestion: (groupName: string, value: string, slug?: string) => void;
};

export function SearchSuggestions({
  ref,
  suggestionGroups,
  query,
  isOutdated = false,
  onSelectSuggestion,
}: SearchSuggestionsProps) {
  /** The text that was sent off before there was a suggestion. */
  const sentOff = useRef<{ text: string; isSentOff: boolean }>(undefined);
  const selectFirst = (isSentOff = true) => {
    const offered = suggestionGroups.flatMap(({ name, items }) => items.map((item) => ({ ...item, name })));
    const typed = query.trim().toLowerCase();
    // "København" stands below "Københavns omegn".
    const named = offered.find(({ value }) => value.toLowerCase() === typed);
    // "Kirkevej 77" stands below all roads of that name.
    const begun = offered.filter(({ value }) => value.toLowerCase().startsWith(typed));
    const names = new Set(begun.map(({ value }) => value.split(/[ ,]/)[0]));
    const whole = offered.find(({ value }) =>
      ` ${value.toLowerCase()} `.replace(',', ' ').includes(` ${typed} `),
    );
    const meant = isSentOff || names.size === 1 ? (begun[0] ?? offered[0]) : whole;
    const first = named ?? (isOutdated ? undefined : meant);
    sentOff.current = first ? undefined : { text: query, isSentOff };
    if (first) onSelectSuggestion(first.name, first.value, first.slug);
  };
  useImperativeHandle(ref, () => selectFirst);
  useEffect(() => {
    // Whoever types on is looking for something else.
    if (sentOff.current?.text === query) selectFirst(sentOff.current.isSentOff);
    else sentOff.current = undefined;
  });
  return (
    <View>
      {suggestionGroups.map(({ name, items }) => (
        <View key={name}>
          <Heading level={2} style={styles.groupName}>
            {name}
          </Heading>
          <View style={styles.rows}>
            {items.map(({ value, slug, count }) => (
              <PressArea
                key={`${value} ${slug}`}
                reach={ROW_GAP / 2}
                style={styles.row}
                onPress={() => onSelectSuggestion(name, value, slug)}
              >
                <Text numberOfLines={2} style={styles.value}>
                  {findMatches(value ?? '', query ?? '').map(({ text, isMatch }, index) => (
                    // biome-ignore lint/suspicious/noArrayIndexKey: pieces of one text have no other identity
                    <Text key={index} style={isMatch && styles.match}>
                      {text}
                    </Text>
                  ))}
                </Text>
                <Text style={styles.count}>{count ? formatNumber(count) : ''}</Text>
                <Icon name="ArrowRight" size="custom" style={styles.arrow} />
              </PressArea>
            ))}
          </View>
          <Divider gap={SPACING.lg} />
        </View>
      ))}
    </View>
  );
}

export default SearchSuggestions;

const ROW_GAP = 10;

const styles = StyleSheet.create({
  groupName: { ...TYPE.small, marginBottom: SPACING.xs, fontWeight: 'bold', color: COLORS.content.secondary },
  rows: { gap: ROW_GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 34 },
  value: { ...TYPE.lead, flex: 1, color: COLORS.content.primary },
  match: { fontWeight: 'bold' },
  count: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  arrow: { width: 10, height: 10, color: COLORS.content.primary },
});
