import { useNavigation } from '@react-navigation/native';
import { formatNumber } from '@/domain/shared-formatters/format-number';
import { keyboard } from '@/platform/keyboard/keyboard';
import { mobileSearchStore } from '@/services/mobile-search/mobile-search-store';
import { hasArea } from '@/services/mobile-search/search-area';
import { userSearchesService } from '@/services/user-searches/user-searches-service';
import { useStored } from '@/state/use-stored';
import { useHitCount } from '../filters/use-hit-count';
import { FlowActions } from './flow-actions';
import { onboardingQuery } from './onboarding-query';
import { onboardingService } from './onboarding-service';

export function OnboardingFooter() {
  const { navigate } = useNavigation();
  const currentIndex = useStored(onboardingQuery.flow.currentIndex$);
  const isStagePrice = useStored(onboardingQuery.flow.isStagePrice$);
  const hitCount = useHitCount();
  const goOn = () => {
    // It would cover the next question, and what was typed last counts too.
    keyboard.dismiss();
    // Whoever ends before the last question finds the answers among their latest searches.
    if (isStagePrice || hasArea(mobileSearchStore.value.filters)) userSearchesService.store();
    if (isStagePrice) navigate('OnboardingSaveSearch');
    else onboardingService.flowNavigateForwards();
  };
  return (
    <FlowActions
      page={currentIndex}
      label={hitCount ? `Fortsæt - ${formatNumber(hitCount)} boliger` : 'Fortsæt'}
      onGoOn={goOn}
    />
  );
}
