import { useEffect, useState } from 'react';
import type { Case } from '@/api-client/records/case';
import type { SearchFilters } from '@/domain/search/search-filters';

type FoundHome = Pick<Case, 'image' | 'defaultImage'>;
type Preview = { homes: readonly FoundHome[]; total: number };

export type PreviewSearch = {
  filters: Partial<SearchFilters>;
  /** Runs a search, and tells what it found. */
  search: (
    filters: Partial<SearchFilters>,
    onFound: (homes?: readonly FoundHome[], total?: number) => void,
  ) => void;
  /** Another place is searched anew. */
  searchName?: string;
  searchGroup?: string;
};

/** What a search finds today. The answer before stays until the next one comes. */
export function usePreviewSearch({ filters, search, searchName, searchGroup }: PreviewSearch) {
  const [preview, setPreview] = useState<Preview>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the place is known to the given search
  useEffect(() => {
    let isOutdated = false;
    try {
      search(filters, (homes = [], total = 0) => {
        if (!isOutdated) setPreview({ homes, total });
      });
    } catch (error) {
      console.warn('Error in search: ', error);
    }
    return () => {
      isOutdated = true;
    };
  }, [filters, search, searchName, searchGroup]);
  return preview;
}
