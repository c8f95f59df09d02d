import { useMemo } from 'react';
import type { Case } from '@/api-client/records/case';
import {
  CASE_PREVIEWS_MAX_GROUP_SIZE,
  HIGHLIGHTED_CASES_MAX_GROUP_SIZE,
} from '@/domain/shared-constants/list-positions';
import { groupList } from '@/domain/shared-utils/group-list';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { ListItemFC, type ListItemProps } from './list-item';
import { reportScroll } from './report-scroll';
import { SearchResultsList } from './search-results-list';

const NO_CASES: readonly Case[] = [];
const EMPTY_AFTER_MS = 650;

/** The homes for sale that the search finds. */
export function ResultsList() {
  const { on_market: cases = NO_CASES, preview: previews } = useStored(mobileSearchQuery.listResults$);
  const highlightedCases = useStored(mobileSearchQuery.listHighlightedCases$);
  const isLoadingHighlightedCases = useStored(mobileSearchQuery.loading.highlightedCases$);

  // Cases without an id could not be opened.
  const homes = useMemo(() => cases.filter(({ caseID }) => caseID), [cases]);
  const carousels = useMemo(
    () => ({
      highlightedCases: groupList(HIGHLIGHTED_CASES_MAX_GROUP_SIZE, highlightedCases),
      isLoadingHighlightedCases,
      casePreviews: groupList(CASE_PREVIEWS_MAX_GROUP_SIZE, previews ?? []),
    }),
    [highlightedCases, isLoadingHighlightedCases, previews],
  );
  return (
    <SearchResultsList
      scope="on_market"
      homes={homes}
      restMs={EMPTY_AFTER_MS}
      extraData={carousels}
      keyExtractor={keyOf}
      renderItem={renderItem}
      onScroll={reportScroll}
    />
  );
}

type Row = { item: Case; index: number; extraData?: Omit<ListItemProps, 'item' | 'index'> };

const keyOf = ({ caseID }: Case) => caseID;

function renderItem({ item, index, extraData }: Row) {
  return extraData ? <ListItemFC item={item} index={index} {...extraData} /> : null;
}
