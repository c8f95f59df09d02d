/*
 * Fits previews into a `CardRow`: the row decides the size and place of each card, and
 * `CasePreviewListCard` draws it. Which previews are favourites is the caller's to know, and
 * presses are handed back with the whole preview.
 */
import type { CasePreview } from '@/api-client/records/case-preview';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { CardRow } from '../card-row/card-row';

type CasePreviewsHorizontalListProps = {
  casePreviews: readonly CasePreview[];
  /** The share of the window that a card takes. */
  previewCardWidthFactor?: number;
  isCasePreviewFavorite?: (previewID: string) => boolean;
  onToggleFavorite?: (preview: CasePreview) => void;
  onCasePreviewPress: (preview: CasePreview) => void;
};

const previewKey = ({ previewID }: CasePreview) => previewID;

/** Homes that come soon, side by side. */
export function CasePreviewsHorizontalList({
  casePreviews,
  previewCardWidthFactor,
  isCasePreviewFavorite,
  onToggleFavorite,
  onCasePreviewPress,
}: CasePreviewsHorizontalListProps) {
  // A width factor left undefined falls back to the row's 0.75, so a window of 400 gives cards 300
  // wide with pictures 150 high. Without `onToggleFavorite` the card gets undefined, not a
  // function that does nothing.
  return (
    <CardRow
      homes={casePreviews}
      keyOf={previewKey}
      widthFactor={previewCardWidthFactor}
      renderCard={(preview, size) => (
        <CasePreviewListCard
          {...size}
          casePreview={preview}
          isFavorite={isCasePreviewFavorite?.(preview.previewID)}
          onToggleFavorite={onToggleFavorite && (() => onToggleFavorite(preview))}
          onPress={() => onCasePreviewPress(preview)}
        />
      )}
    />
  );
}

export default CasePreviewsHorizontalList;
