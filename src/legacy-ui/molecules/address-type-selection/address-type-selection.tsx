import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddressType } from '@/api-client/enums';
import { mobileAvailableAddressTypes } from '@/domain/shared-constants/address-types/address-type-lists';
import { baseAddressTypesList } from '@/legacy-ui/hooks/filter-hooks/base-address-types';
import { PropertyTypeButton } from '../../atoms/property-type-button/property-type-button';
import { colors } from '../../tokens/colors';
import { spacings } from '../../tokens/sizes';

export type AddressTypeSelectionProps = {
  activeTypes: readonly AddressType[];
  /** Leaves out the kinds that are not listed among sold homes. */
  isOffMarketSelection?: boolean;
  onTypesUpdate: (types: readonly AddressType[]) => void;
};

const NEVER_OFF_MARKET: readonly AddressType[] = [
  AddressType.Cooperative,
  AddressType.VillaApartment,
  AddressType.FullYearPlot,
  AddressType.HolidayPlot,
];
const OFF_MARKET_TYPES = mobileAvailableAddressTypes.filter(({ type }) => !NEVER_OFF_MARKET.includes(type));

/** The kinds of home to look for. All of them is the same as none, so that nothing is marked then. */
export function AddressTypeSelection({
  activeTypes,
  isOffMarketSelection = false,
  onTypesUpdate,
}: AddressTypeSelectionProps) {
  const [selection, setSelection] = useSelection(activeTypes);
  const report = useEffectEvent(onTypesUpdate);
  useEffect(() => {
    report(selection.length > 0 ? selection : baseAddressTypesList);
  }, [selection]);

  const isNarrowed = !isEverything(selection);
  return (
    <View style={styles.grid}>
      {(isOffMarketSelection ? OFF_MARKET_TYPES : mobileAvailableAddressTypes).map(({ text, type }) => (
        <PropertyTypeButton
          // The last kind that completes the selection loses the mark that the press gave it.
          key={`${type} ${isNarrowed}`}
          text={text}
          apiType={type}
          color={colors.red}
          selected={isNarrowed && selection.includes(type)}
          style={styles.tile}
          onPress={(pressed) => setSelection(toggleType(selection, pressed))}
        />
      ))}
    </View>
  );
}

/** The caller's own list wins when it has another length. */
function useSelection(activeTypes: readonly AddressType[]) {
  const [selection, setSelection] = useState(activeTypes);
  const [seenTypes, setSeenTypes] = useState(activeTypes);
  if (activeTypes !== seenTypes) {
    setSeenTypes(activeTypes);
    if (activeTypes.length !== selection.length) setSelection(activeTypes);
  }
  return [selection, setSelection] as const;
}

function toggleType(selection: readonly AddressType[], pressed: AddressType) {
  const before = isEverything(selection) ? [] : selection;
  return before.includes(pressed) ? before.filter((type) => type !== pressed) : [...before, pressed];
}

function isEverything(selection: readonly AddressType[]) {
  return selection.length === baseAddressTypesList.length;
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: spacings.mini },
  tile: { width: '31%' },
});
