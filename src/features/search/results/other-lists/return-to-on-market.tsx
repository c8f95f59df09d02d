import { StyleSheet } from 'react-native';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LIST_MARGIN, LIST_WIDTH } from '../results-list/list-width';

/** Homes that come soon are mostly a side road of the search for homes for sale. */
export function ReturnToOnMarket({ onPress }: { onPress: () => void }) {
  return (
    <PressArea style={styles.row} onPress={onPress}>
      <Icon name="GoBack" size="custom" style={styles.icon} />
      <Text style={styles.text}>Tilbage</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: LIST_WIDTH ?? '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.xs,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: LIST_MARGIN,
    borderBottomWidth: 1,
    borderColor: COLORS.border.subtle,
  },
  icon: { width: 18, height: 18, color: COLORS.content.primary },
  text: { ...TYPE.body, color: COLORS.content.primary },
});
