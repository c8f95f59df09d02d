import { useEffect, useEffectEvent, useState } from 'react';
import { type ColorValue, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-analytics';
import { useSearchAnalytics } from '@/legacy-ui/hooks/analytics-hooks/use-search-analytics';
import { useDimensions } from '@/platform/device/use-dimensions';
import { keyboard } from '@/platform/keyboard/keyboard';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { MobileUiIcon } from '../../atoms/mobile-ui-icon/mobile-ui-icon';
import { Pressable } from '../../atoms/pressable/pressable';
import { RoundedIconButton } from '../../atoms/rounded-icon-button/rounded-icon-button';
import { colors } from '../../tokens/colors';
import { shadows } from '../../tokens/shadows';
import { fontSizes, iconSizes, rounded, spacings } from '../../tokens/sizes';
import { useHeld } from '../../tokens/use-held';
import type { SearchType } from '../../utils/search-type';
import { SuggestionRows } from './suggestion-rows';

export type SearchBarSuggestion = {
  /** Stands in the list. */
  title: string;
  /** Goes into the field. */
  name: string;
  /** The kind of place, such as "roads". */
  group: string;
  /** The places that it stands for, where these are shown elsewhere. */
  expanded?: readonly { name: string }[];
};

export type MobileUiSearchBarProps = {
  /** For what is typed. Null closes the list. */
  suggestions?: readonly SearchBarSuggestion[] | null;
  placeholder?: string;
  isLoading?: boolean;
  selectedSuggestion?: SearchBarSuggestion | null;
  /** Another one clears the search. */
  searchType?: SearchType;
  onChange?: (text: string) => void;
  onSelectSuggestion?: (suggestion: SearchBarSuggestion | null) => void;
  onRemoveSearch?: () => void;
  onPressFilters?: () => void;
  onPressMap?: () => void;
  showShadows?: boolean;
  permanentBorder?: boolean;
  borderColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

const NONE: readonly SearchBarSuggestion[] = [];

/** Finds a place by its name. */
export function MobileUiSearchBar({
  suggestions = NONE,
  placeholder = '',
  isLoading = false,
  selectedSuggestion,
  searchType,
  onChange,
  onSelectSuggestion,
  onRemoveSearch,
  onPressFilters,
  onPressMap,
  showShadows = false,
  permanentBorder = false,
  borderColor = colors.brightGreen,
  style,
}: MobileUiSearchBarProps) {
  const [isFocused, setIsFocused] = useState(false);
  const [text, setText] = useHeld(fieldText(selectedSuggestion));
  const { trackSelectSuggestion } = useSearchAnalytics();
  const { logEvent } = useAnalytics();
  const halfWindow = useDimensions('window').height / 2;
  const isOpen = isFocused && !!suggestions && (suggestions.length > 0 || text !== '');

  const tellText = useEffectEvent((typed: string) => onChange?.(typed));
  useEffect(() => {
    tellText(text);
  }, [text]);

  const forgetSearch = useEffectEvent(() => {
    setText('');
    onSelectSuggestion?.(null);
  });
  useEffect(() => {
    if (searchType) forgetSearch();
  }, [searchType]);

  const clear = () => {
    setIsFocused(false);
    setText('');
    onSelectSuggestion?.(null);
    onRemoveSearch?.();
  };
  const type = (typed: string) => {
    if (!typed) return clear();
    setText(typed);
    setIsFocused(true);
  };
  const choose = (suggestion: SearchBarSuggestion) => {
    trackSelectSuggestion(suggestion, text, suggestions?.length ?? 0, searchType);
    setText(fieldText(suggestion));
    onSelectSuggestion?.(suggestion);
    keyboard.dismiss();
    setIsFocused(false);
  };
  const openMap = () => {
    onPressMap?.();
    logEvent('search_tool', { type: 'map switch', variation: 'map' });
  };

  return (
    <View style={[styles.row, style]}>
      <View style={styles.column}>
        <View
          style={[
            styles.field,
            showShadows && shadows.base,
            permanentBorder && styles.quietBorder,
            isFocused && [styles.border, { borderColor }],
            isOpen && styles.joined,
            isOpen && text !== '' && styles.withoutBottom,
          ]}
        >
          <MobileUiIcon name="search" style={styles.searchIcon} />
          <TextInput
            aria-label={placeholder}
            value={text}
            placeholder={placeholder}
            placeholderTextColor={isFocused ? colors.lightGray : colors.blackText}
            allowFontScaling={false}
            autoCorrect={false}
            returnKeyType="search"
            style={styles.input}
            onFocus={() => setIsFocused(true)}
            onChangeText={type}
            onSubmitEditing={() => text === '' && setIsFocused(false)}
          />
          {text === '' ? (
            <View style={styles.gap} />
          ) : (
            <RoundedIconButton
              aria-label="Ryd søgning"
              icon="close"
              size={spacings.small}
              backgroundColor={colors.grays[400]}
              iconColor={colors.white}
              onPress={clear}
            />
          )}
          {onPressFilters && (
            <Pressable aria-label="Filtre" reach={13} onPress={onPressFilters}>
              <MobileUiIcon name="filter" style={styles.filterIcon} />
            </Pressable>
          )}
        </View>
        {isOpen && (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={[
              styles.dropdown,
              { maxHeight: halfWindow },
              text !== '' && [styles.border, styles.withoutTop, { borderColor }],
            ]}
          >
            <SuggestionRows suggestions={suggestions} text={text} isLoading={isLoading} onChoose={choose} />
          </ScrollView>
        )}
      </View>
      {onPressMap && (
        <Pressable aria-label="Kort" style={[styles.map, showShadows && shadows.base]} onPress={openMap}>
          <MobileUiIcon name="marker_outline" style={styles.mapIcon} />
        </Pressable>
      )}
    </View>
  );
}

function fieldText(suggestion?: SearchBarSuggestion | null) {
  if (!suggestion || suggestion.expanded?.some(({ name }) => name.length > 1)) return '';
  return suggestion.name;
}

const styles = StyleSheet.create({
  // The list lies over whatever follows the bar.
  row: { flexDirection: 'row', gap: spacings.mini, zIndex: 1 },
  column: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.tiny,
    height: iconSizes.huge,
    paddingHorizontal: spacings.tiny,
    borderRadius: rounded.xl,
    backgroundColor: colors.white,
  },
  quietBorder: { borderWidth: 1, borderColor: colors.grays[300] },
  border: { borderWidth: 2 },
  joined: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  withoutBottom: { borderBottomWidth: 0 },
  withoutTop: { borderTopWidth: 0 },
  searchIcon: { width: iconSizes.mediumSmall, height: iconSizes.mediumSmall, color: colors.red },
  input: { flex: 1, minWidth: 0, height: '100%', fontSize: fontSizes.large },
  // All the room between the text and the next icon, or phones would cut the placeholder.
  gap: { width: 15, marginHorizontal: -spacings.tiny },
  filterIcon: { width: 18, height: 18, color: colors.red },
  dropdown: {
    position: 'absolute',
    top: iconSizes.huge,
    right: 0,
    left: 0,
    borderBottomLeftRadius: rounded.xl,
    borderBottomRightRadius: rounded.xl,
    backgroundColor: colors.white,
  },
  map: {
    alignItems: 'center',
    justifyContent: 'center',
    width: iconSizes.huge,
    height: iconSizes.huge,
    borderRadius: rounded.xl,
    backgroundColor: colors.grayBackground,
  },
  mapIcon: { color: colors.red },
});
