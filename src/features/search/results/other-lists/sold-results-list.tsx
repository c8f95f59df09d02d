import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';
import { AddressListCard } from '@/ui/ui-molecules/address-list-card/address-list-card';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { SearchResultsList } from '../results-list/search-results-list';

export function SoldResultsList() {
  const [results] = useObservable(mobileSearchQuery.listResults$);
  return <SearchResultsList homes={results?.sold} keyExtractor={keyOf} renderItem={renderItem} />;
}

const keyOf = ({ addressID }: AddressModel) => addressID;
const renderItem = ({ item }: { item: AddressModel }) => <SoldHome home={item} />;

const SoldHome = memo(function SoldHome({ home }: { home: AddressModel }) {
  const { navigate } = useNavigation();
  return (
    <AddressListCard
      address={home}
      width={LIST_WIDTH}
      style={styles.card}
      onPress={(addressID) => navigate('PresentationSoldAddress', { addressID })}
    />
  );
});

const styles = StyleSheet.create({ card: { paddingHorizontal: LIST_MARGIN } });
