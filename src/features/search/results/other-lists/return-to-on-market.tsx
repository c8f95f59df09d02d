import { StyleSheet } from 'react-native';
import { mobileSearchService } from '@/services/mobile-search/mobile-search-service';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING, TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { LIST_MARGIN } from '../results-list/list-width';

/** Homes that come soon are a side road of the search for homes for sale. */
export function ReturnToOnMarket() {
  return (
    <PressArea style={styles.row} onPress={returnToOnMarket}>
      <Icon name="GoBack" size="custom" style={styles.icon} />
      <Text style={styles.text}>Tilbage</Text>
    </PressArea>
  );
}

export function returnToOnMarket() {
  mobileSearchService.updateFilters({ scope: 'on_market' });
}

const styles = StyleSheet.create({
  row: {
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
