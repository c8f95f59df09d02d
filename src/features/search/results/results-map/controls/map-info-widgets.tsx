import { StyleSheet, View } from 'react-native';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useStored } from '@/state/use-stored';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export function MapInfoWidgets() {
  const resultsView = useStored(mobileSearchQuery.ui.mapResultsView$);
  if (resultsView !== 'pins') return null;
  return (
    <View pointerEvents="none" style={styles.note}>
      <Text style={styles.text}>Priserne er afrundede</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    top: SPACING.lg,
    left: SPACING.lg,
    paddingHorizontal: SPACING.xs,
    borderRadius: CORNERS.small,
    backgroundColor: 'rgba(6, 13, 66, 0.6)',
  },
  text: { ...TYPE.small, color: COLORS.white },
});
