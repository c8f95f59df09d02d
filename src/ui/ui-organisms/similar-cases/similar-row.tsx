import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDimensions } from '@/platform/device/use-dimensions';
import { SectionHeading } from '@/ui/ui-molecules/section-heading/section-heading';
import { SPACING } from '@/ui-assets/spacing';
import { CardRow } from '../card-row/card-row';
import { useSideRoom } from '../section/use-side-room';

type SimilarRowProps<Home> = {
  homes: readonly Home[];
  renderCard: (home: Home, size: { width: number; imageHeight: number }) => ReactElement;
};

const WIDEST_CARD = 375;
const SHARE_OF_WINDOW = 0.75;

/** Other homes that are much like the one on the page. */
export function SimilarRow<Home extends { caseID: string }>({ homes, renderCard }: SimilarRowProps<Home>) {
  const { width } = useDimensions('window');
  const sideRoom = useSideRoom();
  return (
    <View style={styles.section}>
      <SectionHeading title="Lignende boliger" subtitle="Se andre boliger, der matcher din søgning" />
      <View style={{ marginHorizontal: -sideRoom }}>
        <CardRow
          sideRoom={sideRoom}
          homes={homes}
          keyOf={({ caseID }) => caseID}
          widthFactor={Math.min(SHARE_OF_WINDOW, WIDEST_CARD / width)}
          renderCard={renderCard}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: SPACING.lg } });
