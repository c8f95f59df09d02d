import { StyleSheet, View } from 'react-native';
import { CheckMark } from '@/ui/ui-atoms/check-box/check-mark';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { TOUCH_TARGET } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

export type WantedFeature = 'Basement' | 'OpenHouse' | 'PriceDecrease' | 'Balcony' | 'Elevator' | 'Terrace';

type OnlyAddressesWithFilterProps = { [feature in WantedFeature as `filter${feature}`]?: boolean | null } & {
  [feature in WantedFeature as `onFilter${feature}`]?: (isWanted: boolean) => void;
};

const LABELS: Record<WantedFeature, string> = {
  Basement: 'Kælder',
  OpenHouse: 'Åbent hus',
  PriceDecrease: 'Prisfald',
  Balcony: 'Altan',
  Elevator: 'Elevator',
  Terrace: 'Terrasse',
};

/** What a home must have. Only those with a handler are offered. */
export function OnlyAddressesWithFilter(props: OnlyAddressesWithFilterProps) {
  return (
    <View>
      {(Object.keys(LABELS) as WantedFeature[]).map((feature) => {
        const onFilter = props[`onFilter${feature}`];
        const isWanted = props[`filter${feature}`] === true;
        return (
          onFilter && (
            <PressArea
              key={feature}
              role="checkbox"
              aria-checked={isWanted}
              style={styles.row}
              onPress={() => onFilter(!isWanted)}
            >
              <Text style={styles.label}>{LABELS[feature]}</Text>
              <CheckMark isChecked={isWanted} />
            </PressArea>
          )
        );
      })}
    </View>
  );
}

export default OnlyAddressesWithFilter;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: TOUCH_TARGET,
  },
  label: { ...TYPE.lead, color: COLORS.content.primary },
});
