import { createStore } from '@/state/entity-store';

/** What the introduction asks, one after the other. */
export const ONBOARDING_STAGES = ['scope', 'search', 'addressType', 'price'] as const;
export type OnboardingStage = (typeof ONBOARDING_STAGES)[number];

type OnboardingState = { flow: { currentIndex: number } };

export const onboardingStore = createStore<OnboardingState>({
  name: 'mobileOnboarding',
  initialState: { flow: { currentIndex: 0 } },
});
