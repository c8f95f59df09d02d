import { StyleSheet, View } from 'react-native';
import type { Bank } from '@/api-client/records/bank';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import type { MortgageTab } from '@/services/calculate-mortgage/calculate-mortgage-store';
import { BankLogo } from '@/ui/ui-atoms/bank-logo/bank-logo';
import { Button } from '@/ui/ui-atoms/button/button';
import { PressArea } from '@/ui/ui-atoms/press-area/press-area';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SHADOWS } from '@/ui-assets/shadows';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { type BankTarget, bankLabel, formatRate } from './bank-offer';

type BankCardProps = {
  bank: Bank;
  activeTab: MortgageTab;
  /** In kroner, where the banks ask for different shares of the price. */
  ownPayment?: number;
  onOpen: (target: BankTarget) => void;
};

/** One bank, and the two ways to it. */
export function BankCard({ bank, activeTab, ownPayment, onOpen }: BankCardProps) {
  const isCalculating = activeTab === 'calculate';
  const mainTarget = isCalculating ? 'redirect' : 'advisor';
  const mainLabel = bankLabel(bank, mainTarget);
  const counsellingLabel = bankLabel(bank, 'counselling');
  return (
    <View style={styles.card}>
      <BankLogo bank={bank} />
      <Text style={styles.description}>{isCalculating ? bank.description : bank.secondaryDescription}</Text>
      {ownPayment !== undefined && (
        <View style={styles.ownPayment}>
          <Text style={styles.detail}>Egenbetaling ({formatRate(bank.downPaymentRate)}):</Text>
          <Text style={[styles.detail, styles.amount]}>{formatKroner(ownPayment)}</Text>
        </View>
      )}
      <View style={styles.actions}>
        {counsellingLabel && (
          <View style={styles.action}>
            <PressArea style={styles.outlined} onPress={() => onOpen('counselling')}>
              <Text style={styles.label}>{counsellingLabel}</Text>
              <Icon name="ArrowRight" size="xs" />
            </PressArea>
          </View>
        )}
        {mainLabel && (
          <View style={styles.action}>
            <Button variant="secondary" fullWidth onPress={() => onOpen(mainTarget)}>
              {mainLabel}
            </Button>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: SPACING.md,
    padding: SPACING.md,
    borderRadius: CORNERS.large,
    backgroundColor: COLORS.white,
    ...SHADOWS.card,
  },
  description: { ...TYPE.body, color: COLORS.content.primary },
  ownPayment: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: SPACING.md,
  },
  detail: { ...TYPE.body, color: COLORS.content.secondary },
  amount: { fontWeight: 'bold', color: COLORS.content.primary },
  // One below the other, before words would break.
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACING.sm },
  // Longer words get more of the row.
  action: { flexGrow: 1, flexShrink: 1 },
  outlined: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING.xs,
    flexGrow: 1,
    minHeight: 48,
    paddingHorizontal: SPACING.sm,
    borderWidth: 1,
    borderColor: COLORS.content.primary,
    borderRadius: CORNERS.medium,
  },
  label: {
    ...TYPE.body,
    flexShrink: 1,
    fontWeight: 'bold',
    textAlign: 'center',
    color: COLORS.content.primary,
  },
});
