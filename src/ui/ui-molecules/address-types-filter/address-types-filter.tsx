import { StyleSheet, View } from 'react-native';
import type { AddressTypeOption } from '@/domain/shared-constants/address-types/address-type-options';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';

type AddressTypesFilterProps = {
  options?: readonly AddressTypeOption[];
  selected?: readonly AddressTypeOption[];
  onSelect: (option: AddressTypeOption) => void;
};

/** All kinds of home chosen is the same as none, and looks the same. */
export function AddressTypesFilter({ options = [], selected = [], onSelect }: AddressTypesFilterProps) {
  const isNarrowed = selected.length !== options.length;
  return (
    <View style={styles.options}>
      {options.map((option) => {
        const isMarked = isNarrowed && selected.some(({ value }) => value === option.value);
        return (
          <PressArea
            key={option.value}
            role="checkbox"
            aria-checked={isMarked}
            style={[styles.option, isMarked && styles.marked]}
            onPress={() => onSelect(option)}
          >
            <Text numberOfLines={1} maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.text}>
              {option.text}
            </Text>
          </PressArea>
        );
      })}
    </View>
  );
}

export default AddressTypesFilter;

const styles = StyleSheet.create({
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: SPACING.md,
  },
  option: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '48%',
    minHeight: 48,
    paddingHorizontal: SPACING.xs,
    borderWidth: 2,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
    backgroundColor: COLORS.white,
  },
  marked: { borderColor: COLORS.content.primary },
  text: { ...TYPE.body, color: COLORS.content.primary },
});
