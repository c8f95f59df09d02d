import { ONBOARDING_STAGES, type OnboardingStage, onboardingStore } from './onboarding-store';

class OnboardingQuery {
  readonly flow = {
    currentIndex$: onboardingStore.select(({ flow }) => flow.currentIndex),
    isStageScope$: isStage('scope'),
    isStageSearch$: isStage('search'),
    isStageAddressType$: isStage('addressType'),
    isStagePrice$: isStage('price'),
  };
}

function isStage(stage: OnboardingStage) {
  return onboardingStore.select(({ flow }) => ONBOARDING_STAGES[flow.currentIndex] === stage);
}

export const onboardingQuery = new OnboardingQuery();
