import { StyleSheet, View } from 'react-native';
import { calculateMortgageQuery } from '@/services/calculate-mortgage/calculate-mortgage-query';
import { calculateMortgageService } from '@/services/calculate-mortgage/calculate-mortgage-service';
import type { MortgageTab } from '@/services/calculate-mortgage/calculate-mortgage-store';
import { useStored } from '@/state/use-stored';
import { ButtonGroup } from '@/ui/ui-atoms/button-group/button-group';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

const TABS: readonly TabOption<MortgageTab>[] = [
  { key: 'calculate', label: 'Beregn lån på boligen' },
  { key: 'advisory', label: 'Hvad kan jeg købe for?' },
];

export function CalculateMortgageHeader({ onClose }: { onClose: () => void }) {
  return (
    <View style={styles.header}>
      <Icon name="Mortgage" style={styles.icon} />
      <Heading level={1} style={styles.title}>
        Lån og boligkøb
      </Heading>
      <IconButton aria-label="Luk" style={styles.close} onPress={onClose}>
        <Icon name="Close" style={styles.icon} />
      </IconButton>
    </View>
  );
}

export function MortgageSwitch() {
  const activeTab = useStored(calculateMortgageQuery.activeTab$);
  return <ButtonGroup groups={TABS} activeKey={activeTab} onChange={calculateMortgageService.setActiveTab} />;
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, minHeight: 64 },
  icon: { color: COLORS.content.primary },
  title: { ...TYPE.title, flex: 1, fontWeight: 'bold', color: COLORS.content.primary },
  // The icon ends where the content does.
  close: { marginRight: -SPACING.xs },
});
