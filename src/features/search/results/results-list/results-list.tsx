import { useMemo } from 'react';
import type { Case } from '@/api-client/records/case';
import { groupList } from '@/domain/shared-constants/group-list';
import {
  CASE_PREVIEWS_MAX_GROUP_SIZE,
  HIGHLIGHTED_CASES_MAX_GROUP_SIZE,
} from '@/domain/shared-constants/list-positions';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import type { ListResults } from '@/services/mobile-search/mobile-search-state';
import { useObservable } from '@/state/use-observable';
import { type CaseItem, ListItemFC, type ListItemProps } from './list-item';
import { toCaseModel, withFavorite } from './list-items';
import { reportScroll } from './report-scroll';
import { SearchResultsList } from './search-results-list';

const NO_RESULTS: ListResults = {};
const NO_CASES: readonly Case[] = [];
const NO_IDS: readonly string[] = [];
const EMPTY_AFTER_MS = 650;

/** The homes for sale that the search finds. */
export function ResultsList() {
  const [{ on_market: cases = NO_CASES, preview: previews }] = useObservable(
    mobileSearchQuery.listResults$,
    NO_RESULTS,
  );
  const [highlightedCases] = useObservable(mobileSearchQuery.listHighlightedCases$, NO_CASES);
  const [isLoadingHighlightedCases] = useObservable(mobileSearchQuery.loading.highlightedCases$, false);
  const [savedIDs] = useObservable(mobileFavoritesQuery.addressIDs$, NO_IDS);

  const homes = useMemo(
    () =>
      cases
        // Cases without an id could not be opened.
        .filter(({ caseID }) => caseID)
        .map((home) =>
          withFavorite(toCaseModel(home), mobileFavoritesService.isCaseFavorite(savedIDs, home)),
        ),
    [cases, savedIDs],
  );
  const carousels = useMemo(
    () => ({
      highlightedCases: groupList(HIGHLIGHTED_CASES_MAX_GROUP_SIZE, highlightedCases.map(toCaseModel)),
      isLoadingHighlightedCases,
      casePreviews: groupList(CASE_PREVIEWS_MAX_GROUP_SIZE, previews ?? []),
    }),
    [highlightedCases, isLoadingHighlightedCases, previews],
  );
  return (
    <SearchResultsList
      homes={homes}
      restMs={EMPTY_AFTER_MS}
      extraData={carousels}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onScroll={reportScroll}
    />
  );
}

type Row = { item: CaseItem; index: number; extraData?: Omit<ListItemProps, 'item' | 'index'> };

const keyOf = ({ caseID }: CaseItem) => caseID;

function renderItem({ item, index, extraData }: Row) {
  return extraData ? <ListItemFC item={item} index={index} {...extraData} /> : null;
}
