import type { CasePreview } from '@/api-client/records/case-preview';

export type CasePreviewsProps = {
  groupedPreviews: readonly (readonly CasePreview[])[];
  /** Of the card that it follows. */
  index: number;
  isFavorite: (preview: CasePreview) => boolean;
  onPress: (preview: CasePreview) => void;
  onSeeAll: () => void;
  onToggleFavorite: (preview: CasePreview) => void;
};

/** Carousels of homes that come soon between the cards of the list. */
export function CasePreviews(_props: CasePreviewsProps) {
  return null;
}
