import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutocompleteGroup } from '@/domain/shared-utils/to-search-autocomplete-groups';
import { useKeyboardShown } from '@/platform/keyboard/use-keyboard-shown';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { Divider } from '@/ui/ui-atoms/divider/divider';
import { Text } from '@/ui/ui-atoms/text/text';
import { fittingSuggestions, type SearchedText } from '@/ui/ui-molecules/search-suggestions/suggestion-state';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LabelledField } from './labelled-field';
import { TravelTimeModalFooter } from './travel-time-modal-footer';
import { TravelTimeSearch } from './travel-time-search';

type TravelTimeModalProps = {
  isVisible: boolean;
  /** What the place is called until somebody types. */
  firstName?: string;
  /** The home. */
  currentAddressName: string;
  /** The place to add; empty until one has been picked. */
  selectedAddressName: string;
  query: string;
  suggestionGroups: readonly AutocompleteGroup[];
  lastSearched?: SearchedText;
  onSelectSuggestion: (groupName: string, value: string, slug?: string) => void;
  onQueryChange: (text: string) => void;
  onSearchAgain: () => void;
  onClose: () => void;
  /** Gets the name that stands there. */
  onBackdropPress: (name: string) => void;
  onSave: (name: string) => void;
};

/** Adds a place that matters to the user. Hidden for a while, it keeps what was typed: give the next place another key. */
export function TravelTimeModal({
  isVisible,
  firstName = '',
  currentAddressName,
  selectedAddressName,
  onQueryChange,
  onSelectSuggestion,
  onClose,
  onBackdropPress,
  onSave,
  ...searchProps
}: TravelTimeModalProps) {
  const [name, setName] = useState(firstName);
  const [addressText, setAddressText] = useState('');
  const [isChanging, setIsChanging] = useState(false);
  // It leaves little room, which belongs to what is typed and to the suggestions.
  const isKeyboardShown = useKeyboardShown();
  const isEditing = isChanging || !selectedAddressName;
  const { query, lastSearched, suggestionGroups } = searchProps;
  const offered = fittingSuggestions(suggestionGroups, query, lastSearched);
  const endsWithLine = isEditing && offered.length > 0;
  // What is typed in place of the address must not be taken for it.
  const canSave = !!name.trim() && !isEditing;
  const save = () => {
    onSave(name);
    onClose();
  };
  return (
    <Sheet
      isVisible={isVisible}
      title="Se rejsetid fra boligen"
      badge={<Icon name="Clock" style={styles.icon} />}
      height="tall"
      panelMinWidth={400}
      actions={!isKeyboardShown && <TravelTimeModalFooter enabled={canSave} onPress={save} />}
      onClose={onClose}
      onBackdropPress={() => onBackdropPress(name)}
    >
      <View style={styles.top} />
      {!isKeyboardShown && (
        <>
          <Text style={styles.label}>Fra addresse</Text>
          <Text style={styles.address}>{currentAddressName}</Text>
          <Divider gap={SPACING.md} />
        </>
      )}
      <TravelTimeSearch
        selectedAddressName={selectedAddressName}
        isEditing={isEditing}
        text={addressText}
        onChangeText={(text) => {
          setAddressText(text);
          onQueryChange(text);
        }}
        onEdit={() => {
          setAddressText('');
          setIsChanging(true);
        }}
        onSelectSuggestion={(...suggestion) => {
          onSelectSuggestion(...suggestion);
          setIsChanging(false);
        }}
        {...searchProps}
        suggestionGroups={offered}
      />
      {!!selectedAddressName && (
        <>
          {!endsWithLine && <Divider gap={SPACING.md} />}
          <LabelledField
            label="Navn"
            placeholder="Indtast navn"
            // It comes with the address, and nothing can be saved without it.
            autoFocus={!name}
            returnKeyType="done"
            value={name}
            onChangeText={setName}
            onSubmitEditing={() => canSave && save()}
          />
        </>
      )}
    </Sheet>
  );
}

export default TravelTimeModal;

const styles = StyleSheet.create({
  icon: { color: COLORS.content.primary },
  top: { height: SPACING.md },
  label: { ...TYPE.small, color: COLORS.content.tertiary },
  address: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
});
