import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';
import { CaseListCard } from '@/ui/ui-molecules/case-list-card/case-list-card';
import { SPACING } from '@/ui-assets/spacing';
import type { CaseItem } from '../results-list/list-item';
import { withFavorite } from '../results-list/list-items';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';
import { reportScroll } from '../results-list/report-scroll';
import { SearchResultsList } from '../results-list/search-results-list';

export function RentalResultsList() {
  const [filters] = useObservable(mobileSearchQuery.filters$);
  const [results] = useObservable(mobileSearchQuery.listResults$);
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$);
  const rentals = results?.rent;
  const homes = useMemo(
    () => rentals?.map((home) => withFavorite(home, mobileFavoritesService.isCaseFavorite(savedIDs, home))),
    [rentals, savedIDs],
  );
  return (
    <SearchResultsList
      // Another search begins at the top with nothing of the former; a longer or otherwise sorted list stays in place.
      key={JSON.stringify({ ...filters, perPage: '', sortBy: '', sortAscending: '' })}
      homes={homes}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      onScroll={reportScroll}
    />
  );
}

const keyOf = ({ caseID }: CaseItem) => caseID;
const renderItem = ({ item }: { item: CaseItem }) => <HomeForRent home={item} />;

const HomeForRent = memo(function HomeForRent({ home }: { home: CaseItem }) {
  const { navigate } = useNavigation();
  return (
    <CaseListCard
      caseEntity={home}
      isFavorite={home.favorite}
      scope="rent"
      width={LIST_WIDTH}
      style={styles.card}
      onPress={(caseID) => navigate('PresentationRentalAddress', { caseID })}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(home)}
    />
  );
});

function Separator() {
  return <View style={styles.separator} />;
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: LIST_MARGIN },
  separator: { height: SPACING.lg },
});
