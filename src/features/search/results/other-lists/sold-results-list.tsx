import { StyleSheet } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { SearchResultsList } from '../results-list/search-results-list';

export function SoldResultsList() {
  const results = useStored(mobileSearchQuery.listResults$);
  return <SearchResultsList scope="sold" homes={results.sold} keyExtractor={keyOf} renderItem={renderItem} />;
}

const keyOf = ({ addressID }: AddressModel) => addressID;

function renderItem({ item }: { item: AddressModel }) {
  return <HomeCard home={item} canBeSaved={false} width={LIST_WIDTH} style={styles.card} />;
}

const styles = StyleSheet.create({ card: { paddingHorizontal: LIST_MARGIN } });
