import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import {
  CASE_PREVIEWS_POSITION_DIVISOR,
  MOBILE_CASE_PREVIEWS_POSITION_START,
} from '@/domain/shared-constants/list-positions';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { ListCardCarousel } from '@/ui/ui-organisms/list-card-carousel/list-card-carousel';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { groupAfter } from './group-after';

type CasePreviewsProps = {
  groupedPreviews: readonly (readonly CasePreview[])[];
  /** Of the card that it follows. */
  index: number;
  isFavorite: (preview: CasePreview) => boolean;
  onPress: (preview: CasePreview) => void;
  onSeeAll: () => void;
  onToggleFavorite: (preview: CasePreview) => void;
};

const SLOTS = { start: MOBILE_CASE_PREVIEWS_POSITION_START, divisor: CASE_PREVIEWS_POSITION_DIVISOR };
const previewKey = ({ previewID }: CasePreview) => previewID;

/** Carousels of homes that come soon between the cards of the list. */
export function CasePreviews({
  groupedPreviews,
  index,
  isFavorite,
  onPress,
  onSeeAll,
  onToggleFavorite,
}: CasePreviewsProps) {
  const previews = groupAfter(groupedPreviews, index, SLOTS);
  if (!previews) return null;
  return (
    <ListCardCarousel
      // The list uses its rows again; each carousel begins at its first home.
      key={previews[0]?.previewID}
      label="Kommer snart til salg"
      data={previews}
      backgroundColor={COLORS.bg.page}
      style={styles.block}
      keyExtractor={previewKey}
      renderItem={(preview, width) => (
        <CarouselCard
          preview={preview}
          width={width}
          isFavorite={isFavorite(preview)}
          onPress={onPress}
          onToggleFavorite={onToggleFavorite}
        />
      )}
      onPressSeeAll={onSeeAll}
    />
  );
}

type CarouselCardProps = Pick<CasePreviewsProps, 'onPress' | 'onToggleFavorite'> & {
  preview: CasePreview;
  width: number;
  isFavorite: boolean;
};

/** Stays as it is while its neighbours change. */
const CarouselCard = memo(function CarouselCard({
  preview,
  width,
  isFavorite,
  onPress,
  onToggleFavorite,
}: CarouselCardProps) {
  return (
    <CasePreviewListCard
      casePreview={preview}
      width={width}
      imageHeight={width * PAGE_SHAPE - TEXTS_HEIGHT}
      isFavorite={isFavorite}
      onPress={() => onPress(preview)}
      onToggleFavorite={() => onToggleFavorite(preview)}
    />
  );
});

/** Of a page of the carousel: the panel leaves room for the texts below it, however narrow the phone. */
const PAGE_SHAPE = 0.75;
const TEXTS_HEIGHT = 112;

const styles = StyleSheet.create({ block: { marginTop: SPACING.md } });
