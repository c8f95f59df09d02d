import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useMemo } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import type { Case } from '@/api-client/records/case';
import { createCase } from '@/domain/domain-cases/create-case';
import { groupList } from '@/domain/shared-constants/group-list';
import {
  CASE_PREVIEWS_MAX_GROUP_SIZE,
  HIGHLIGHTED_CASES_MAX_GROUP_SIZE,
} from '@/domain/shared-constants/list-positions';
import { useObservable } from '@/state/use-observable';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { ResultsListEmpty } from '@/ui/ui-molecules/results-list-empty/results-list-empty';
import { SPACING } from '@/ui-assets/spacing';
import { mobileFavoritesQuery } from '../../../saved/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '../../../saved/mobile-favorites/mobile-favorites-service';
import { mobileSearchQuery } from '../../mobile-search/mobile-search-query';
import { mobileSearchService } from '../../mobile-search/mobile-search-service';
import type { ListResults } from '../../mobile-search/mobile-search-state';
import { saveSearchSheet } from '../slots/save-search-sheet';
import { ListFooter } from './list-footer';
import { type CaseItem, ListItemFC, type ListItemProps } from './list-item';
import { useCardColumns } from './list-width';
import { ResultsListHeader } from './results-list-header';
import { useFlatListScrollResetter } from './use-flat-list-scroll-resetter';
import { useIsEmpty } from './use-is-empty';

const NO_RESULTS: ListResults = {};
const NO_CASES: readonly Case[] = [];
const NO_IDS: readonly string[] = [];
/** The list grows while this share of the screen is still to come. */
const END_THRESHOLD = 0.9;

/** The homes for sale that the search finds. */
export function ResultsList() {
  const list = useFlatListScrollResetter<FlashListRef<CaseItem>>();
  const { columns } = useCardColumns();
  const [{ on_market: cases = NO_CASES, preview: previews }] = useObservable(
    mobileSearchQuery.listResults$,
    NO_RESULTS,
  );
  const [isElsewhere] = useObservable(mobileSearchQuery.isListElsewhere$, false);
  const [highlightedCases] = useObservable(mobileSearchQuery.listHighlightedCases$, NO_CASES);
  const [isLoadingHighlightedCases] = useObservable(mobileSearchQuery.loading.highlightedCases$, false);
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$, NO_IDS);

  const homes = useMemo(() => {
    // Homes in Aalborg would pass for those of a search in Odense that is slow or has failed.
    if (isElsewhere) return [];
    // Cases without an id could not be opened.
    return cases.filter(({ caseID }) => caseID).map((listing) => createCase(listing));
  }, [cases, isElsewhere]);
  const items = useMemo(
    () => homes.map((home) => ({ ...home, favorite: mobileFavoritesService.isCaseFavorite(savedIDs, home) })),
    [homes, savedIDs],
  );
  const carousels = useMemo(
    () => ({
      highlightedCases: groupList(
        HIGHLIGHTED_CASES_MAX_GROUP_SIZE,
        highlightedCases.map((home) => createCase(home)),
      ),
      isLoadingHighlightedCases,
      casePreviews: groupList(CASE_PREVIEWS_MAX_GROUP_SIZE, previews ?? []),
    }),
    [highlightedCases, isLoadingHighlightedCases, previews],
  );
  const [hasFailed] = useObservable(mobileSearchQuery.hasSearchFailed$, false);
  const isEmpty = useIsEmpty(items, hasFailed);

  if (hasFailed && items.length === 0) {
    return (
      <LoadFailed
        title="Vi kunne ikke hente boligerne"
        onTryAgain={() => mobileSearchService.searchAgain()}
      />
    );
  }
  if (isEmpty) return <ResultsListEmpty />;
  return (
    <FlashList
      ref={list}
      data={items}
      numColumns={columns}
      extraData={carousels}
      keyExtractor={keyOf}
      renderItem={renderItem}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={ResultsListHeader}
      ListFooterComponent={ListFooter}
      showsVerticalScrollIndicator={false}
      maintainVisibleContentPosition={KEEP_NO_POSITION}
      onScroll={reportScroll}
      onEndReachedThreshold={END_THRESHOLD}
      onEndReached={() => items.length > 0 && mobileSearchService.fetchMoreResults()}
      contentContainerStyle={styles.content}
    />
  );
}

type Row = { item: CaseItem; index: number; extraData?: Omit<ListItemProps, 'item' | 'index'> };

// A longer list replaces the shorter one in place; nothing has to be held still.
const KEEP_NO_POSITION = { disabled: true };

const keyOf = ({ caseID }: CaseItem) => caseID;

function renderItem({ item, index, extraData }: Row) {
  return extraData ? <ListItemFC item={item} index={index} {...extraData} /> : null;
}

function Separator() {
  return <View style={styles.separator} />;
}

function reportScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
  saveSearchSheet?.updateLargeHeaderButtonFromScroll(nativeEvent.contentOffset.y);
}

const styles = StyleSheet.create({
  // The button that turns the list into the map hovers over the free space at the end.
  content: { paddingBottom: 90 },
  separator: { height: SPACING.xl },
});
