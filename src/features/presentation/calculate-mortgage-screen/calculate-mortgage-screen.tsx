import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Bank } from '@/api-client/records/bank';
import { calcMortgageMinimumDownPaymentRate } from '@/domain/shared-constants/down-payment';
import { buildCalcMortgageRedirectUrl } from '@/domain/shared-constants/redirect-links';
import { formatAddress } from '@/domain/shared-formatters/format-address';
import { shuffleList } from '@/domain/shared-utils/shuffle-list';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { resolveInteractionSource } from '@/foundation/mobile-utils/interaction-source';
import type { ScreenProps } from '@/foundation/routes';
import { useDimensions } from '@/platform/device/use-dimensions';
import { links } from '@/platform/links/links';
import { calculateMortgageQuery } from '@/services/calculate-mortgage/calculate-mortgage-query';
import { calculateMortgageService } from '@/services/calculate-mortgage/calculate-mortgage-service';
import { settings } from '@/settings';
import { useStored } from '@/state/use-stored';
import { Loader } from '@/ui/ui-atoms/loader/loader';
import { Text } from '@/ui/ui-atoms/text/text';
import { LoadFailed } from '@/ui/ui-molecules/load-failed/load-failed';
import { Page } from '@/ui/ui-organisms/page/page';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { AddressInformation } from './address-information';
import { BankCard } from './bank-card';
import { type BankTarget, bankLinkParams, hasOneRate, ownPayment } from './bank-offer';
import { CalculateMortgageHeader, MortgageSwitch } from './calculate-mortgage-header';

/** The banks that lend money for a home, side by side. */
export function CalculateMortgageScreen({ route, navigation }: ScreenProps<'CalculateMortgage'>) {
  const home = route.params.caseInstance;
  const banks = useStored(calculateMortgageQuery.banks$);
  const isLoading = useStored(calculateMortgageQuery.isLoading$);
  const error = useStored(calculateMortgageQuery.error$);
  const activeTab = useStored(calculateMortgageQuery.activeTab$);
  // No bank is always the first one.
  const shownBanks = useMemo(() => shuffleList(banks), [banks]);
  const window = useDimensions('window');
  const { bottom } = useSafeAreaInsets();
  const { trackMorgageAction, trackOpenCalculateMorgage } = useViewDetailAnalytics();

  const isCalculating = activeTab === 'calculate';
  const isOneRate = hasOneRate(banks);
  const close = () => {
    trackOpenCalculateMorgage(false);
    navigation.goBack();
  };
  const open = (bank: Bank, target: BankTarget, position: number) => {
    trackMorgageAction(bank, target === 'redirect' ? 'common' : target, position);
    const params = bankLinkParams(home, bank, target, position, window);
    links
      .openURL(
        buildCalcMortgageRedirectUrl(params, `${settings.webOrigin}/`, resolveInteractionSource(false)),
      )
      .catch((failure) => console.error('Failed to open the page of the bank due to:', failure));
  };

  return (
    <Page.Container backgroundColor={COLORS.white}>
      <Page.Header backgroundColor={COLORS.white} style={styles.header}>
        <View style={styles.column}>
          <CalculateMortgageHeader onClose={close} />
          <MortgageSwitch />
        </View>
      </Page.Header>
      {/* Each tab begins at its top. */}
      <Page.Content key={activeTab} scroll>
        <View style={[styles.column, styles.content, { paddingBottom: SPACING.xl + bottom }]}>
          {isCalculating && (
            <AddressInformation
              address={home.address && formatAddress(home.address)}
              price={home.priceCash}
              ownPayment={
                isLoading || !isOneRate
                  ? undefined
                  : ownPayment(home.priceCash, calcMortgageMinimumDownPaymentRate)
              }
            />
          )}
          <PaidContent />
          {isLoading && <Loader style={styles.loader} />}
          {!isLoading &&
            shownBanks.map((bank, index) => (
              <BankCard
                key={bank.name}
                bank={bank}
                activeTab={activeTab}
                ownPayment={
                  isCalculating && !isOneRate ? ownPayment(home.priceCash, bank.downPaymentRate) : undefined
                }
                onOpen={(target) => open(bank, target, index + 1)}
              />
            ))}
          {!isLoading && !!error && (
            <LoadFailed
              title="Vi kunne ikke hente bankerne"
              onTryAgain={() => calculateMortgageService.fetchCalculateMortgageBanks(home.addressType)}
            />
          )}
        </View>
      </Page.Content>
    </Page.Container>
  );
}

/** Says that the banks pay for their place. */
function PaidContent() {
  return (
    <View style={styles.paidContent}>
      <View style={styles.line} />
      <Text style={styles.paid}>Betalt indhold</Text>
      <View style={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { paddingBottom: SPACING.md },
  column: { alignSelf: 'center', width: '100%', maxWidth: 640, paddingHorizontal: SPACING.lg },
  content: { gap: SPACING.md, paddingTop: SPACING.lg },
  loader: { alignSelf: 'center', marginTop: SPACING.xl },
  paidContent: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm },
  line: { flex: 1, height: 1, backgroundColor: COLORS.border.subtle },
  paid: { ...TYPE.small, color: COLORS.content.secondary },
});
