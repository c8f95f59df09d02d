import { setProp } from '@/state/entity-store';
import { ONBOARDING_STAGES, onboardingStore } from './onboarding-store';

const LAST_INDEX = ONBOARDING_STAGES.length - 1;

class OnboardingService {
  resetFlow(): void {
    this.goTo(0);
  }

  flowNavigateForwards(): void {
    const { currentIndex } = onboardingStore.value.flow;
    if (currentIndex < LAST_INDEX) this.goTo(currentIndex + 1);
    else console.log('[flowNavigateForwards()]: Flow is at the end, returned early.');
  }

  flowNavigateBackwards(): void {
    const { currentIndex } = onboardingStore.value.flow;
    if (currentIndex > 0) this.goTo(currentIndex - 1);
    else console.log('[flowNavigateBackwards()]: Flow is at the beginning, returned early.');
  }

  private goTo(currentIndex: number) {
    onboardingStore.update(setProp('flow', { currentIndex }));
  }
}

export const onboardingService = new OnboardingService();
