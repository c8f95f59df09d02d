import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack';
import { Welcome } from '@/features/account/welcome/welcome';
import { ErrorScreen } from '@/features/connection/error-screen/error-screen';
import { NoInternet } from '@/features/connection/no-internet/no-internet';
import { CasePreviewScreen } from '@/features/presentation/case-preview-screens/case-preview-screen';
import { PresentationOnMarketScreen } from '@/features/presentation/presentation-on-market-screen/presentation-on-market-screen';
import { RentalPresentationPage } from '@/features/presentation/rental-presentation-page/rental-presentation-page';
import { SoldPresentationPage } from '@/features/presentation/sold-presentation-page/sold-presentation-page';
import { OnboardingIntro } from '@/features/search/onboarding/onboarding-intro';
import { SaveSearchScreen } from '@/features/search/onboarding/save-search-screen';
import type { RootRoutes } from '@/foundation/routes';
import {
  CalculateMortgageScreen,
  CasePreviewMapScreen,
  OnboardingScreen,
  PresentationGallery,
  PresentationMap,
  PresentationSoldGallery,
} from './late-screens';
import { LoginRoutes } from './login-routes';
import { type OptionsOf, ScreenStack, type ScreensOf } from './screen-stack';
import { TabRoutes } from './tab-routes';
import { useForcedUpdate } from './use-forced-update';

const MODAL: StackNavigationOptions = {
  presentation: 'modal',
  // These are pulled down by their header.
  gestureResponseDistance: 135,
  ...TransitionPresets.ModalSlideFromBottomIOS,
};

/** The tabs, and everything that opens above them. */
const SCREENS: ScreensOf<keyof RootRoutes> = {
  tabs: TabRoutes,
  Login: LoginRoutes,
  CalculateMortgage: CalculateMortgageScreen,
  welcome: Welcome,
  'error-screen': ErrorScreen,
  'no-internet': NoInternet,
  address: PresentationOnMarketScreen,
  'sold-address': SoldPresentationPage,
  PresentationOnMarketAddress: PresentationOnMarketScreen,
  PresentationSoldAddress: SoldPresentationPage,
  PresentationPreviewAddress: CasePreviewScreen,
  PresentationRentalAddress: RentalPresentationPage,
  'presentation-map': PresentationMap,
  PresentationPreviewMap: CasePreviewMapScreen,
  'presentation-gallery': PresentationGallery,
  'presentation-sold-gallery': PresentationSoldGallery,
  OnboardingIntro,
  OnboardingFlow: OnboardingScreen,
  OnboardingSaveSearch: SaveSearchScreen,
};

const OPTIONS: OptionsOf<keyof RootRoutes> = {
  Login: MODAL,
  CalculateMortgage: MODAL,
  // Only trying again leads out.
  'no-internet': { gestureEnabled: false },
};

export function RootNavigator() {
  useForcedUpdate();
  return <ScreenStack screens={SCREENS} options={OPTIONS} />;
}
