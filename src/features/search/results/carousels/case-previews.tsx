import { StyleSheet } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import {
  CASE_PREVIEWS_POSITION_DIVISOR,
  MOBILE_CASE_PREVIEWS_POSITION_START,
} from '@/domain/shared-constants/list-positions';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { HomeCard } from '@/ui/connected/home-card/home-card';
import { ListCardCarousel } from '@/ui/ui-organisms/list-card-carousel/list-card-carousel';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { groupAfter } from './group-after';

type CasePreviewsProps = {
  groupedPreviews: readonly (readonly CasePreview[])[];
  /** Of the card that it follows. */
  index: number;
};

const SLOTS = { start: MOBILE_CASE_PREVIEWS_POSITION_START, divisor: CASE_PREVIEWS_POSITION_DIVISOR };
const previewKey = ({ previewID }: CasePreview) => previewID;

/** Carousels of homes that come soon between the cards of the list. */
export function CasePreviews({ groupedPreviews, index }: CasePreviewsProps) {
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
        <HomeCard home={preview} width={width} imageHeight={width * PAGE_SHAPE - TEXTS_HEIGHT} />
      )}
      onPressSeeAll={() => mobileSearchService.showComingSoon()}
    />
  );
}

/** Of a page of the carousel: the panel leaves room for the texts below it, however narrow the phone. */
const PAGE_SHAPE = 0.75;
const TEXTS_HEIGHT = 112;

const styles = StyleSheet.create({ block: { marginTop: SPACING.md } });
