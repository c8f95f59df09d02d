/*
 * Offers a price range, a choice of home types and a button that shows the results. It displays
 * what `filters` holds and sends each change up as a patch through `handleFilterUpdate`, without
 * keeping a copy. The search type decides the title of the price and is passed on to the type
 * selection as a flag.
 */
import { StyleSheet, View } from 'react-native';
import type { SearchFilters } from '@/domain/search/search-filters';
import { Heading } from '../../atoms/heading/heading';
import { MobileUiButton } from '../../atoms/mobile-ui-button/mobile-ui-button';
import { locale } from '../../da';
import { AddressTypeSelection } from '../../molecules/address-type-selection/address-type-selection';
import { InputRange } from '../../molecules/input-range/input-range';
import { spacings } from '../../tokens/sizes';
import { SearchType } from '../../utils/search-type';

type SearchTabletExtensionProps = {
  filters: Partial<SearchFilters>;
  searchType?: SearchType;
  caseCountButtonText: string;
  handleFilterUpdate: (patch: Partial<SearchFilters>) => void;
  onShowProperties: () => void;
};

/** The first filters, where there is room for them. */
export function SearchTabletExtension({
  filters,
  searchType = SearchType.onMarket,
  caseCountButtonText,
  handleFilterUpdate,
  onShowProperties,
}: SearchTabletExtensionProps) {
  const isSold = searchType === SearchType.offMarket;
  // Serves as the heading and as the accessible name of the range, so the two stay the same.
  const priceTitle = isSold ? 'Salgspris' : locale.search.whatsThePrice;
  // Both ends of the price go out with each change: 2.000.000 with an empty upper field gives
  // `priceMin: 2000000` and `priceMax: undefined`, which lifts the upper limit. The chosen types
  // are copied, so the patch has a list of its own.
  return (
    <View style={styles.column}>
      <Heading>{priceTitle}</Heading>
      <InputRange
        aria-label={priceTitle}
        values={[filters.priceMin, filters.priceMax]}
        format="kr."
        // An empty field reads 0, and no home costs less than that.
        onValueChange={([least, most]) =>
          handleFilterUpdate({ priceMin: least || undefined, priceMax: most || undefined })
        }
      />
      <Heading>{locale.search.propertyTypes}</Heading>
      <AddressTypeSelection
        activeTypes={filters.addressTypes ?? []}
        isOffMarketSelection={isSold}
        onTypesUpdate={(addressTypes) => handleFilterUpdate({ addressTypes: [...addressTypes] })}
      />
      <MobileUiButton title={caseCountButtonText} style={styles.button} onPress={onShowProperties} />
    </View>
  );
}

/**
 * `marginTop: 'auto'` takes up the free height of the column and so pushes the button to its
 * bottom.
 */
const styles = StyleSheet.create({
  column: { flex: 1, gap: spacings.small },
  button: { width: 255, marginTop: 'auto' },
});
