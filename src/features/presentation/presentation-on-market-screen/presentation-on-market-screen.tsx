import { useCallback, useEffect } from 'react';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { isForRent } from '@/domain/domain-cases/is-for-rent';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { presentationQuery, presentationService } from '@/foundation/presentation-variant';
import type { ScreenProps } from '@/foundation/routes';
import { openCalculator } from '@/services/calculate-mortgage/open-calculator';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { useIsSaved } from '@/ui/connected/home-card/use-is-saved';
import { SavePropertyPromptModal } from '@/ui/ui-molecules/save-property-prompt-modal/save-property-prompt-modal';
import { AbsentHome } from '../home-page/absent-home';
import { useShownCase } from '../home-page/use-shown-case';
import { useWhenSeen } from '../home-page/use-when-seen';
import { useRealtorExit } from '../presentation-hooks/use-realtor-exit';
import { useSharing } from '../presentation-hooks/use-sharing';
import { OnMarketPage } from './on-market-page';
import { useSavePropertyPromptModal } from './use-save-property-prompt-modal';

type PresentationOnMarketScreenProps = (
  | ScreenProps<'address'>
  | ScreenProps<'PresentationOnMarketAddress'>
) & {
  /** Takes the place of going back. */
  customOnClose?: () => void;
};

export function PresentationOnMarketScreen({
  route,
  navigation,
  customOnClose,
}: PresentationOnMarketScreenProps) {
  // Who opens the page from outside the app may have left out the home.
  const { caseID = '', fromPushNotification = false } = route.params ?? {};
  const { isLoading, loadedCase, shownCase, tryAgain } = useShownCase(caseID);
  // News about a saved home leads here, also when its owner now lets it. That has a page of its own.
  const isRental = !!shownCase && isForRent(shownCase);
  const isFavorite = useIsSaved(shownCase);
  const variant = useStored(presentationQuery.caseVariant$);
  const exitToRealtor = useRealtorExit({ caseID, fromPushNotification });
  const { trackOpenCalculateMorgage, trackSectionAppearance } = useViewDetailAnalytics({
    caseInstance: isRental ? undefined : loadedCase,
  });
  const { handleShareCase } = useSharing();

  const prompt = useSavePropertyPromptModal({
    onSave: () => mobileFavoritesService.toggleCase(loadedCase),
    isFavorite,
  });

  useEffect(() => trackingService.logPageGroup(TrackingPageGroup.VipSale, { caseID }), [caseID]);

  const slug = shownCase?.address?.slug;
  useWhenSeen(
    useCallback(() => {
      if (slug) addressesService.load({ slug });
    }, [slug]),
  );

  useEffect(() => navigation.addListener('beforeRemove', presentationService.resetCaseVariant), [navigation]);

  useEffect(() => {
    if (!isRental) return;
    navigation.replace('PresentationRentalAddress', { caseID, fromPushNotification, isVisitCounted: true });
  }, [navigation, isRental, caseID, fromPushNotification]);

  const close = customOnClose ?? navigation.goBack;
  if (!shownCase || isRental) {
    return <AbsentHome isLoading={isLoading || isRental} onTryAgain={tryAgain} onClose={close} />;
  }

  const share = () => {
    if (shownCase.caseUrl) handleShareCase(shownCase.caseUrl);
  };
  const calculateMortgage = () => {
    trackOpenCalculateMorgage();
    openCalculator(shownCase);
  };
  return (
    <>
      <OnMarketPage
        // Another home begins at the top.
        key={caseID}
        home={shownCase}
        isFavorite={isFavorite}
        onClose={close}
        onShare={share}
        onToggleFavorite={() => mobileFavoritesService.toggleCase(shownCase, variant === 'highlighted')}
        onSeeSection={trackSectionAppearance}
        onCalculateMortgage={calculateMortgage}
        onExitToRealtor={exitToRealtor}
      />
      <SavePropertyPromptModal {...prompt} isVisible={prompt.isVisible && !!loadedCase} />
    </>
  );
}
