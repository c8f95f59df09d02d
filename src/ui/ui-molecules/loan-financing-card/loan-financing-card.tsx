import { StyleSheet, View } from 'react-native';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { DashedLine } from '@/ui/ui-atoms/dashed-line/dashed-line';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TIGHT_FONT_SCALE, TYPE } from '@/ui-assets/type';
import { InfoPopoverContent } from '../popover/info-popover-content';
import { Popover } from '../popover/popover';

/** In kroner; the expense and both mortgages are for a month. */
type LoanFinancingCardProps = {
  priceCash?: number;
  perAreaPrice?: number;
  monthlyExpense?: number;
  grossMortgage?: number;
  netMortgage?: number;
  downPayment?: number;
  onOpenMortgage?: () => void;
};

const AREA_PRICE_EXPLANATION =
  'Beregnes som kontantpris divideret med vægtet areal eller boligareal, hvis vægtet areal ikke er beregnet.';

/** What a home costs, at once and by the month. */
export function LoanFinancingCard(props: LoanFinancingCardProps) {
  const { priceCash, perAreaPrice, monthlyExpense, grossMortgage, netMortgage, downPayment, onOpenMortgage } =
    props;
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Icon name="MonthlyCost" />
          <Heading level={2} style={styles.titleText}>
            Økonomi
          </Heading>
        </View>
        {onOpenMortgage && <ArrowButton onPress={onOpenMortgage}>Beregn boliglån</ArrowButton>}
      </View>
      <Figures
        figures={[
          { label: 'Kontantpris', amount: priceCash },
          { label: 'M² pris', amount: perAreaPrice, explanation: AREA_PRICE_EXPLANATION },
          { label: 'Md. ejerudgifter', amount: monthlyExpense },
        ]}
      />
      <View style={styles.divider}>
        <DashedLine color={COLORS.border.secondary} />
      </View>
      <Figures
        figures={[
          { label: 'Brutto pr. md', amount: grossMortgage },
          { label: 'Netto pr. md', amount: netMortgage },
          { label: 'Udbetaling', amount: downPayment },
        ]}
      />
    </View>
  );
}

export default LoanFinancingCard;

type FigureProps = { label: string; amount?: number; explanation?: string };

/** What the columns need at least. On narrow phones that is all the room there is. */
const COLUMN_WIDTHS = [100, 71, 91];

function Figures({ figures }: { figures: readonly FigureProps[] }) {
  return (
    <View style={styles.row}>
      {figures.map((figure, column) => (
        <View key={figure.label} style={[styles.figure, { flexBasis: COLUMN_WIDTHS[column] }]}>
          <Figure {...figure} />
        </View>
      ))}
    </View>
  );
}

function Figure({ label, amount, explanation }: FigureProps) {
  const value = (
    <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={[styles.value, explanation && styles.explained]}>
      {formatKroner(amount || undefined)}
    </Text>
  );
  return (
    <>
      <Text maxFontSizeMultiplier={TIGHT_FONT_SCALE} style={styles.label}>
        {label}
      </Text>
      {explanation ? (
        <Popover
          label={label}
          reach={11}
          style={styles.anchor}
          content={<InfoPopoverContent title={label} body={explanation} />}
        >
          {value}
        </Popover>
      ) : (
        value
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: CORNERS.medium },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    flexWrap: 'wrap',
    gap: SPACING.xs,
    marginBottom: SPACING.md,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: SPACING.xs, flexShrink: 1 },
  titleText: { ...TYPE.lead, fontWeight: 'bold', color: COLORS.content.primary },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: SPACING.xxs },
  figure: { flexGrow: 1, flexShrink: 1 },
  label: { ...TYPE.small, color: COLORS.content.secondary },
  value: { ...TYPE.body, fontWeight: 'bold', color: COLORS.content.primary },
  explained: { textDecorationLine: 'underline' },
  anchor: { alignSelf: 'flex-start' },
  divider: { height: 1, marginVertical: SPACING.md },
});
