import { formatNumber } from '@/domain/shared-formatters/format-number';
import { Button } from '@/ui/ui-atoms/button/button';
import { FilteringSheet, type FilteringSheetProps } from './filtering-sheet';

export type FilteringModalProps = Omit<FilteringSheetProps, 'mainAction'> & ShowHitsButtonProps;

type ShowHitsButtonProps = { hits: number; loadingResults: boolean; onSearch: () => void };

/** The search filters and the number of homes that they leave. */
export function FilteringModal({ hits, loadingResults, onSearch, ...sheet }: FilteringModalProps) {
  const button = { hits, loadingResults, onSearch };
  return <FilteringSheet {...sheet} mainAction={<ShowHitsButton {...button} />} />;
}

export default FilteringModal;

export function ShowHitsButton({ hits, loadingResults, onSearch }: ShowHitsButtonProps) {
  return (
    <Button variant="secondary" loading={loadingResults} onPress={onSearch}>
      {`Vis ${formatNumber(hits)} resultater`}
    </Button>
  );
}
