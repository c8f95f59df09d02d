import { StyleSheet, View } from 'react-native';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { parsePromotionContent } from '@/data-access/promotions/parse-promotion-content';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Promotion } from '@/ui/ui-molecules/promotion/promotion';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { InViewPort } from '../in-view-port/in-view-port';

type PromotionsSectionProps = {
  title?: string;
  promotions: readonly PromotionRecord[];
  onPress: (promotion: PromotionRecord) => void;
  /** Told once for each promotion, when all of it has been seen. */
  onView: (promotion: PromotionRecord) => void;
};

export function PromotionsSection({ title, promotions, onPress, onView }: PromotionsSectionProps) {
  return (
    <View style={styles.section}>
      {title && (
        <Heading level={2} style={styles.title}>
          {title}
        </Heading>
      )}
      <View style={styles.tiles}>
        {promotions.map((promotion) => (
          // Partners write the content, and not all of it can be read.
          <FailAlone key={promotion.promotionID}>
            <Tile promotion={promotion} onPress={onPress} onView={onView} />
          </FailAlone>
        ))}
      </View>
    </View>
  );
}

export default PromotionsSection;

type TileProps = Pick<PromotionsSectionProps, 'onPress' | 'onView'> & { promotion: PromotionRecord };

function Tile({ promotion, onPress, onView }: TileProps) {
  const content = parsePromotionContent(promotion.content);
  return (
    <InViewPort onChange={() => onView(promotion)}>
      <Promotion {...content} onPress={() => onPress(promotion)} />
    </InViewPort>
  );
}

const styles = StyleSheet.create({
  section: { gap: SPACING.lg },
  title: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  tiles: { gap: SPACING.md },
});
