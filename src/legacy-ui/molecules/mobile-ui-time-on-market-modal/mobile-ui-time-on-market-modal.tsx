import type { TimeOnMarket } from '@/api-client/records/case';
import { TimeOnMarketModal } from '@/ui/ui-organisms/time-on-market-modal/time-on-market-modal';

export type MobileUiTimeOnMarketModalProps = {
  caseTimeOnMarket?: TimeOnMarket;
  isVisible: boolean;
  onClose: () => void;
};

/** For how long each realtor has had the home. */
export function MobileUiTimeOnMarketModal({
  caseTimeOnMarket,
  isVisible,
  onClose,
}: MobileUiTimeOnMarketModalProps) {
  const { days, realtors = [] } = caseTimeOnMarket?.total ?? {};
  return (
    <TimeOnMarketModal
      byRealtors={realtors.map(({ realtorName = '', days: daysOnMarket }) => ({ realtorName, daysOnMarket }))}
      total={days}
      isVisible={isVisible}
      onClose={onClose}
    />
  );
}
