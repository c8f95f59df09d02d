import { StackRouter } from '@react-navigation/core';
import { leaveIntro } from './leave-intro';
import { onboardingService } from './onboarding-service';
import { onboardingStore } from './onboarding-store';

const tabs = (screen?: string) => ({
  name: 'tabs',
  state: { routes: [{ name: 'search', ...(screen && { state: { routes: [{ name: screen }] } }) }] },
});
const home = { name: 'PresentationOnMarketAddress', params: { caseID: '1' } };
const saveStep = { name: 'OnboardingSaveSearch' };

it.each([
  ['to the home whose heart was pressed', [tabs('SearchResults'), home], false, home.name],
  ['to the results that were to be saved', [tabs('SearchResults')], false, 'tabs'],
  ['to the end of the introduction', [tabs('SearchIndex'), saveStep], false, saveStep.name],
  ['into the introduction when there is nothing yet', [tabs('SearchIndex')], false, 'OnboardingFlow'],
  ['into the introduction on the first start', [tabs()], false, 'OnboardingFlow'],
  ['to the start when there are saved searches', [tabs('SearchIndex')], true, 'tabs'],
])('leads %s', (_, below, hasSavedSearches, expected) => {
  const routes = [...below, { name: 'Login' }, { name: 'OnboardingIntro' }];
  const names = [...new Set([...routes.map(({ name }) => name), 'OnboardingFlow'])];
  const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} };
  const router = StackRouter({});
  const state = router.getRehydratedState({ routes, index: routes.length - 1 }, options);
  onboardingService.resetFlow();
  onboardingService.flowNavigateForwards();
  const after = router.getStateForAction(state, leaveIntro(state, hasSavedSearches), options);
  expect(after?.routes.at(after.index ?? -1)?.name).toBe(expected);
  expect(after?.routes.map(({ name }) => name)).not.toContain('Login');
  // A new search begins with the first question. Whoever goes back to the old one finds it where it was.
  expect(onboardingStore.value.flow.currentIndex).toBe(expected === 'OnboardingFlow' ? 0 : 1);
});
