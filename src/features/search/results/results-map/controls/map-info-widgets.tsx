import { StyleSheet, View } from 'react-native';
import { formatYearsPeriod } from '@/domain/shared-formatters/format-range';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export function MapInfoWidgets() {
  const resultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  return resultsView === 'pins' && <Note text="Priserne er afrundede" />;
}

/** The map of sold homes has those of the last years only, where the list has them all, and of many only some. */
export function MapSoldNote() {
  const { yearSoldFrom, yearSoldTo } = useStored(mobileSearchQuery.filters$);
  const { sold: hits = 0 } = useStored(mobileSearchQuery.mapTotalHits$);
  const { sold: pins = [] } = useStored(mobileSearchQuery.mapResults$);
  const resultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  const facts = [
    (yearSoldFrom || yearSoldTo) && `Solgt ${formatYearsPeriod(yearSoldFrom, yearSoldTo)}`,
    resultsView === 'pins' && pins.flat().length < hits && 'Kun nogle af boligerne, zoom ind for flere',
  ].filter(Boolean);
  return facts.length > 0 && <Note text={facts.join('\n')} />;
}

function Note({ text }: { text: string }) {
  return (
    <View pointerEvents="none" style={styles.note}>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: SPACING.lg,
    left: SPACING.lg,
    // Beside the map's menu.
    maxWidth: '70%',
    paddingHorizontal: SPACING.xs,
    borderRadius: CORNERS.small,
    backgroundColor: 'rgba(6, 13, 66, 0.6)',
  },
  text: { ...TYPE.small, color: COLORS.white },
});
