import { StyleSheet, View } from 'react-native';
import { Sheet } from '@/ui/hosts/sheet/sheet';
import { Button } from '@/ui/ui-atoms/button/button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS, QUIET_TEXT } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type TimeOnMarketModalProps = {
  byRealtors: readonly { realtorName: string; daysOnMarket: number }[];
  /** Nothing where nobody knows. */
  total?: number;
  isVisible: boolean;
  onClose: () => void;
};

/** For how long each realtor has had the home. */
export function TimeOnMarketModal({ byRealtors, total, isVisible, onClose }: TimeOnMarketModalProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title="Dage til salg"
      badge={<Icon name="OnMarket" style={styles.icon} />}
      onClose={onClose}
      onBackdropPress={onClose}
      actions={
        <Button variant="secondary" fullWidth onPress={onClose}>
          Luk
        </Button>
      }
    >
      <View style={styles.rows}>
        {byRealtors.map(({ realtorName, daysOnMarket }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a realtor may have had the home twice
          <View key={index} style={styles.row}>
            <Text style={styles.label}>Dage hos {realtorName}</Text>
            <Text style={styles.days}>{daysOnMarket}</Text>
          </View>
        ))}
        <View style={styles.row}>
          <Text style={[styles.label, styles.bold]}>Dage til salg i alt</Text>
          <Text style={[styles.days, styles.bold]}>{total}</Text>
        </View>
      </View>
      <Text style={styles.note}>
        Tidsangivelsen ”Dage til salg i alt” viser den periode, hvor boligen har været til salg hos den
        nuværende ejendomsmægler samt den periode, hvor boligen har været til salg hos en eller flere
        ejendomsmæglere inden for de seneste tre år.
      </Text>
    </Sheet>
  );
}

export default TimeOnMarketModal;

const styles = StyleSheet.create({
  icon: { color: COLORS.content.primary },
  rows: { gap: SPACING.md, paddingVertical: SPACING.lg },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.md },
  label: { ...TYPE.body, flexShrink: 1, color: COLORS.content.primary },
  days: { ...TYPE.body, color: COLORS.content.primary },
  bold: { fontWeight: 'bold' },
  note: { ...TYPE.small, paddingBottom: SPACING.lg, color: QUIET_TEXT },
});
