import { useEffect } from 'react';
import { formatAddressMultiLine } from '@/domain/shared-formatters/format-address';
import { formatKroner } from '@/domain/shared-formatters/format-kroner';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import type { ScreenProps } from '@/foundation/routes';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { AbsentHome } from '../home-page/absent-home';
import { HomePage } from '../home-page/home-page';
import { PageSections } from '../home-page/page-sections';
import { RealtorBar } from '../home-page/realtor-bar';
import { useShownCase } from '../home-page/use-shown-case';
import { useRealtorExit } from '../presentation-hooks/use-realtor-exit';
import { useSharing } from '../presentation-hooks/use-sharing';
import { RENTAL_SECTIONS } from './rental-sections';

/** All that is known of a home for rent. */
export function RentalPresentationPage({ route, navigation }: ScreenProps<'PresentationRentalAddress'>) {
  const { caseID = '', fromPushNotification = false, isVisitCounted } = route.params ?? {};
  const { isLoading, loadedCase, shownCase: home, tryAgain } = useShownCase(caseID);
  const isSaved = useIsSaved(home);
  const { handleShareCase } = useSharing();
  const exitToRealtor = useRealtorExit({ caseID, fromPushNotification, isVisitCounted });
  useViewDetailAnalytics({ caseInstance: loadedCase });

  useEffect(() => trackingService.logPageGroup(TrackingPageGroup.VipRent, { caseID }), [caseID]);

  if (!home) return <AbsentHome isLoading={isLoading} onTryAgain={tryAgain} onClose={navigation.goBack} />;
  const { monthlyExpense, address, realtor, caseUrl } = home;
  return (
    <HomePage
      isFavorite={isSaved}
      summary={{
        title: formatKroner(monthlyExpense || undefined, 'kr./mdr. leje'),
        detail: formatAddressMultiLine(address)[0],
      }}
      footer={<RealtorBar realtor={realtor} onSeeAtRealtor={() => exitToRealtor('se hos mægler')} />}
      onClose={navigation.goBack}
      onShare={() => caseUrl && handleShareCase(caseUrl)}
      onToggleFavorite={() => mobileFavoritesService.toggleCase(home)}
    >
      <PageSections sections={RENTAL_SECTIONS} sectionProps={{ home, onExitToRealtor: exitToRealtor }} />
    </HomePage>
  );
}
