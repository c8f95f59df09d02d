import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { CaseDistinction } from '@/api-client/enums';
import { addressesService } from '@/data-access/addresses/addresses-service';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { presentationQuery, presentationService } from '@/foundation/presentation-variant';
import type { ScreenProps } from '@/foundation/routes';
import { openCalculator } from '@/services/calculate-mortgage/open-calculator';
import { mobileFavoritesQuery } from '@/services/mobile-favorites/mobile-favorites-query';
import { mobileFavoritesService } from '@/services/mobile-favorites/mobile-favorites-service';
import { useStored } from '@/state/use-stored';
import { SavePropertyPromptModal } from '@/ui/ui-molecules/save-property-prompt-modal/save-property-prompt-modal';
import { AbsentHome } from '../home-page/absent-home';
import { useShownCase } from '../home-page/use-shown-case';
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
  const savedIDs = useStored(mobileFavoritesQuery.addressIDs$);
  const variant = useStored(presentationQuery.caseVariant$);
  const exitToRealtor = useRealtorExit({ caseID, fromPushNotification });
  const { trackOpenCalculateMorgage, trackSectionAppearance } = useViewDetailAnalytics({
    caseInstance: loadedCase,
  });
  const { handleShareCase } = useSharing();

  const isFavorite = !!shownCase && mobileFavoritesService.isCaseFavorite(savedIDs, shownCase);
  const prompt = useSavePropertyPromptModal({
    onSave: () => mobileFavoritesService.toggleCase(loadedCase),
    isFavorite,
  });

  useEffect(() => trackingService.logPageGroup(TrackingPageGroup.VipSale, { caseID }), [caseID]);

  const slug = shownCase?.address?.slug;
  useFocusEffect(
    useCallback(() => {
      if (slug) addressesService.load({ slug });
    }, [slug]),
  );

  useEffect(() => navigation.addListener('beforeRemove', presentationService.resetCaseVariant), [navigation]);

  // News about a saved home leads here, also when its owner now lets it. That has a page of its own.
  const isForRent = shownCase?.distinction === CaseDistinction.Rental;
  useEffect(() => {
    if (isForRent) navigation.replace('PresentationRentalAddress', { caseID, fromPushNotification });
  }, [navigation, isForRent, caseID, fromPushNotification]);

  const close = customOnClose ?? navigation.goBack;
  if (!shownCase || isForRent) {
    return <AbsentHome isLoading={isLoading || isForRent} onTryAgain={tryAgain} onClose={close} />;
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
