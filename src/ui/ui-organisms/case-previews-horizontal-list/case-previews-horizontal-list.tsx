import { FlatList, StyleSheet, View } from 'react-native';
import type { CasePreview } from '@/api-client/records/case-preview';
import { useDimensions } from '@/platform/device/use-dimensions';
import { CasePreviewListCard } from '@/ui/ui-molecules/case-preview-list-card/case-preview-list-card';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';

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
  previewCardWidthFactor = 0.75,
  isCasePreviewFavorite,
  onToggleFavorite,
  onCasePreviewPress,
}: CasePreviewsHorizontalListProps) {
  const cardWidth = useDimensions('window').width * previewCardWidthFactor;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      data={casePreviews}
      keyExtractor={previewKey}
      ItemSeparatorComponent={Gap}
      renderItem={({ item: preview }) => (
        <CasePreviewListCard
          casePreview={preview}
          width={cardWidth}
          imageHeight={cardWidth / 2}
          isFavorite={isCasePreviewFavorite?.(preview.previewID)}
          onToggleFavorite={onToggleFavorite && (() => onToggleFavorite(preview))}
          onPress={() => onCasePreviewPress(preview)}
        />
      )}
    />
  );
}

export default CasePreviewsHorizontalList;

function Gap() {
  return <View style={styles.gap} />;
}

const styles = StyleSheet.create({
  // In a column a list would take all the height there is.
  list: { flexGrow: 0, backgroundColor: COLORS.white },
  content: { paddingHorizontal: SPACING.lg },
  gap: { width: SPACING.md },
});
