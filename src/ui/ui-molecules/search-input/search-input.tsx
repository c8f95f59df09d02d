import { type ReactNode, type Ref, useLayoutEffect, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, type TextInputInstance, View } from 'react-native';
import type { SearchTag } from '@/domain/shared-utils/search-tag';
import { FOR_FINGERS_ONLY, PressArea, type PressAreaProps } from '@/ui/ui-atoms/press-area/press-area';
import { Tag } from '@/ui/ui-atoms/tag/tag';
import { Text } from '@/ui/ui-atoms/text/text';
import { TextInput } from '@/ui/ui-atoms/text-input/text-input';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { SaveSearchButton } from './save-search-button';
import { useBackspace } from './use-backspace';

export type SearchInputProps = {
  ref?: Ref<TextInputInstance>;
  value?: string;
  placeholder?: string;
  /** The chosen places. The first one shows, with the number of the others. */
  tags?: readonly SearchTag[];
  autoFocus?: boolean;
  /** How many filters are set. */
  filterCount?: number;
  isSearchSaved?: boolean;
  /** Gives the button that saves the search its label. */
  largeSaveSearchButton?: boolean;
  onBack?: () => void;
  onQuery?: (query: string) => void;
  onRemoveTag?: (tag: SearchTag) => void;
  /** Given, the field takes no text: a press on it is handed on. */
  onFocusOverwrite?: () => void;
  onOpenFilters?: () => void;
  onSaveSearch?: () => void;
  onSearch?: () => void;
};

export function SearchInput({
  ref,
  value,
  placeholder = 'Søg på vej, by, område...',
  tags = [],
  autoFocus = false,
  filterCount = 0,
  isSearchSaved = false,
  largeSaveSearchButton = false,
  onBack,
  onQuery,
  onRemoveTag,
  onFocusOverwrite,
  onOpenFilters,
  onSaveSearch,
  onSearch,
}: SearchInputProps) {
  const [firstTag, ...otherTags] = tags;
  // "Vesterbro, København kommune" is "Vesterbro" beside the number of the others.
  const place = otherTags.length > 0 ? firstTag?.itemName.split(', ')[0] : firstTag?.itemName;
  const others = otherTags.length > 0 ? `+${otherTags.length}` : undefined;

  // As in the address field of a browser, the next text takes the place of one that was left here. A second press puts the
  // cursor somewhere in it.
  const [isTextOld, setIsTextOld] = useState(true);

  const lastTag = tags.at(-1);
  // Of several places only the first one has a button.
  const removeByKey = useBackspace(value, () => lastTag && onRemoveTag?.(lastTag));

  const wasLarge = useRef(largeSaveSearchButton);
  useLayoutEffect(() => {
    // Phones animate all that changes next, which would be the whole screen when it has only just opened.
    if (wasLarge.current === largeSaveSearchButton) return;
    wasLarge.current = largeSaveSearchButton;
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
  }, [largeSaveSearchButton]);

  return (
    <View style={styles.row}>
      <View style={[styles.field, autoFocus && styles.inUse]}>
        {onBack ? (
          <PressArea aria-label="Tilbage" style={[styles.leading, styles.back]} onPress={onBack}>
            <Icon name="PointerLeft" style={styles.icon} />
          </PressArea>
        ) : (
          <PartOfField style={styles.leading} onPress={onFocusOverwrite}>
            <Icon name="Search" style={styles.icon} />
          </PartOfField>
        )}
        {firstTag && (
          <PartOfField
            // What it leaves is empty, unless text is typed there.
            style={[styles.chip, !onFocusOverwrite && styles.chipBesideText]}
            onPress={onFocusOverwrite}
          >
            <Tag label={place} ending={others} onRemove={() => onRemoveTag?.(firstTag)} />
          </PartOfField>
        )}
        {onFocusOverwrite ? (
          <PressArea
            // Whoever comes back with other places is done with the field: the focus goes beside it, without a ring.
            key={`${place}${others}`}
            {...RING_AROUND_FIELD}
            aria-label={placeholder}
            style={styles.hintArea}
            onPress={onFocusOverwrite}
          >
            <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.hint}>
              {firstTag ? '' : placeholder}
            </Text>
          </PressArea>
        ) : (
          <TextInput
            ref={ref}
            value={value}
            placeholder={placeholder}
            placeholderTextColor={HINT_COLOR}
            autoFocus={autoFocus}
            selectTextOnFocus={isTextOld}
            onBlur={() => setIsTextOld(true)}
            autoCorrect={false}
            returnKeyType="search"
            style={styles.input}
            onChangeText={(text) => {
              // Android would select what is being typed as soon as the field gets another width.
              setIsTextOld(false);
              onQuery?.(text);
            }}
            onKeyPress={removeByKey}
            onSubmitEditing={onSearch}
          />
        )}
        {onOpenFilters && <FilterButton count={filterCount} onPress={onOpenFilters} />}
      </View>
      {onSaveSearch && (
        <SaveSearchButton isSaved={isSearchSaved} isLarge={largeSaveSearchButton} onPress={onSaveSearch} />
      )}
    </View>
  );
}

export default SearchInput;

/** Does what the rest of the field does, which has a name and can be reached by keys. It is still where text is typed. */
function PartOfField(props: Pick<PressAreaProps, 'style' | 'onPress'> & { children: ReactNode }) {
  return props.onPress ? (
    <PressArea {...props} {...FOR_FINGERS_ONLY} />
  ) : (
    <View style={props.style}>{props.children}</View>
  );
}

/** With the field as the nearest part that has a position. */
const RING_AROUND_FIELD = { dataSet: { ring: 'around-field' } };

function FilterButton({ count, onPress }: { count: number; onPress: () => void }) {
  return (
    <PressArea
      aria-label={count > 0 ? `Filtre, ${count} valgt` : 'Filtre'}
      reach={2}
      style={[styles.filters, count > 0 && styles.inUse]}
      onPress={onPress}
    >
      <Icon name="MoreFilters" size="custom" style={styles.filtersIcon} />
      {count > 0 && (
        <View style={styles.badge}>
          <Text allowFontScaling={false} style={styles.badgeText}>
            {count}
          </Text>
        </View>
      )}
    </PressArea>
  );
}

/** The same in both forms of the field, half as strong as its text. */
const HINT_COLOR = `${COLORS.content.primary}80`;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingHorizontal: SPACING.xs,
    borderWidth: 1,
    borderColor: COLORS.bg.page,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.white,
  },
  inUse: { borderColor: COLORS.content.primary },
  leading: { justifyContent: 'center', alignItems: 'center', minWidth: 40, minHeight: TOUCH_TARGET },
  back: { marginRight: SPACING.xs },
  icon: { color: COLORS.content.primary },
  chip: { flexShrink: 1 },
  // On a phone, the rest has room for "Frederiksberg".
  chipBesideText: { maxWidth: '40%', marginRight: SPACING.xs },
  hintArea: {
    position: 'static',
    flex: 1,
    justifyContent: 'center',
    minWidth: SPACING.xs,
    minHeight: TOUCH_TARGET,
  },
  hint: { ...TYPE.body, color: HINT_COLOR },
  input: { flex: 1, minWidth: 0, minHeight: TOUCH_TARGET, marginRight: SPACING.xs, fontSize: 14 },
  filters: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderWidth: 1,
    borderColor: COLORS.bg.tag,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.bg.tag,
  },
  filtersIcon: { width: 20, height: 20, color: COLORS.content.primary },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: CORNERS.round,
    backgroundColor: COLORS.content.primary,
  },
  badgeText: { fontSize: 8, lineHeight: 12, fontWeight: 'bold', color: COLORS.white },
});
