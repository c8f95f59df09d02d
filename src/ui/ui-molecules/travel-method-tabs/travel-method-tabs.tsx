import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TravelTypeEnum } from '@/domain/shared-constants/travel-types';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon, type IconName } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';

type TravelMethodTabsProps = {
  selected?: TravelTypeEnum;
  style?: StyleProp<ViewStyle>;
  onPress: (travelType: TravelTypeEnum) => void;
};

const TABS: readonly { type: TravelTypeEnum; icon: IconName; name: string }[] = [
  { type: TravelTypeEnum.Car, icon: 'TravelDrive', name: 'I bil' },
  { type: TravelTypeEnum.Bike, icon: 'TravelBike', name: 'På cykel' },
  { type: TravelTypeEnum.Walk, icon: 'TravelWalk', name: 'Til fods' },
  { type: TravelTypeEnum.Transit, icon: 'TravelTransit', name: 'Med offentlig transport' },
];

export function TravelMethodTabs({ selected, style, onPress }: TravelMethodTabsProps) {
  return (
    <View role="tablist" style={[styles.row, style]}>
      {TABS.map(({ type, icon, name }) => {
        const isSelected = type === selected;
        return (
          <PressArea
            key={type}
            role="tab"
            aria-label={name}
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selected]}
            onPress={() => onPress(type)}
          >
            <Icon
              name={icon}
              style={{ color: isSelected ? COLORS.content.primary : COLORS.content.tertiary }}
            />
          </PressArea>
        );
      })}
    </View>
  );
}

export default TravelMethodTabs;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.md },
  tab: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    // The smallest phones have no room for four of them.
    flexShrink: 1,
    height: 56,
    borderWidth: 2,
    borderColor: COLORS.border.subtle,
    borderRadius: CORNERS.medium,
  },
  selected: { borderColor: COLORS.content.primary },
});
