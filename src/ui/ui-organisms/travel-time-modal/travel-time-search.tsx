import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { SearchSuggestions } from '@/ui/ui-molecules/search-suggestions/search-suggestions';
import {
  isAnswered,
  type SearchedText,
  suggestionState,
} from '@/ui/ui-molecules/search-suggestions/suggestion-state';
import { SuggestionsNote } from '@/ui/ui-molecules/search-suggestions/suggestions-note';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LabelledField } from './labelled-field';

type TravelTimeSearchProps = {
  selectedAddressName: string;
  isEditing: boolean;
  /** What the field holds. */
  text: string;
  /** What the suggestions are for: until people type anew, those of the address before stay. */
  query: string;
  suggestionGroups: readonly AutocompleteGroup[];
  lastSearched?: SearchedText;
  onSelectSuggestion: (groupName: string, value: string, slug?: string) => void;
  onChangeText: (text: string) => void;
  onSearchAgain: () => void;
  onEdit: () => void;
};

/** Finds an address, and then shows it until the user wants another one. */
export function TravelTimeSearch({
  selectedAddressName,
  isEditing,
  text,
  query,
  suggestionGroups,
  lastSearched,
  onSelectSuggestion,
  onChangeText,
  onSearchAgain,
  onEdit,
}: TravelTimeSearchProps) {
  const selectFirst = useRef<() => void>(null);
  if (!isEditing) {
    return (
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.label}>Til adresse</Text>
          <Text style={styles.address}>{selectedAddressName}</Text>
        </View>
        <IconButton aria-label="Vælg en anden adresse" style={styles.edit} onPress={onEdit}>
          <Icon name="Pencil" size="sm" style={styles.icon} />
        </IconButton>
      </View>
    );
  }
  return (
    <View style={styles.search}>
      <LabelledField
        label="Til følgende adresse"
        placeholder="Søg adresse"
        returnKeyType="search"
        value={text}
        onChangeText={onChangeText}
        onSubmitEditing={() => selectFirst.current?.()}
      />
      <SuggestionsNote
        state={suggestionState(query, lastSearched, suggestionGroups.length)}
        query={query}
        hint="Tjek stavemåden, eller søg på en anden adresse."
        onTryAgain={onSearchAgain}
      />
      <SearchSuggestions
        ref={selectFirst}
        query={query}
        suggestionGroups={suggestionGroups}
        isOutdated={!isAnswered(query, lastSearched)}
        onSelectSuggestion={onSelectSuggestion}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  texts: { flex: 1 },
  label: { ...TYPE.small, color: COLORS.content.tertiary },
  address: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  // The icon ends where the content does.
  edit: { marginRight: -SPACING.sm },
  icon: { color: COLORS.content.primary },
  search: { gap: SPACING.md },
});
