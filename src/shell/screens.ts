import type { ComponentType } from 'react';
import { LoginScreen } from '../features/account/login/login-screen';
import { LoginWelcomeScreen } from '../features/account/login/login-welcome-screen';
import { ResetPasswordScreen } from '../features/account/login/reset-password-screen';
import { SignInScreen } from '../features/account/login/sign-in-screen';
import { SignUpScreen } from '../features/account/login/sign-up-screen';
import { AboutAppScreen } from '../features/account/more/about-app-screen';
import { ConsentScreen } from '../features/account/more/consent-screen';
import { MoreScreen } from '../features/account/more/more-screen';
import { Welcome } from '../features/account/welcome/welcome';
import { ErrorScreen } from '../features/connection/error-screen/error-screen';
import { NoInternet } from '../features/connection/no-internet/no-internet';
import { NotificationSearchScreen } from '../features/notifications/notification-search-screen/notification-search-screen';
import { NotificationsScreen } from '../features/notifications/notifications-screen/notifications-screen';
import { CasePreviewScreen } from '../features/presentation/case-preview-screens/case-preview-screen';
import { PresentationOnMarketScreen } from '../features/presentation/presentation-on-market-screen/presentation-on-market-screen';
import { RentalPresentationPage } from '../features/presentation/rental-presentation-page/rental-presentation-page';
import { SoldPresentationPage } from '../features/presentation/sold-presentation-page/sold-presentation-page';
import { FavoritesScreen } from '../features/saved/favorites-screen/favorites-screen';
import { HomeScreen } from '../features/search/home/home-screen/home-screen';
import { OnboardingIntro } from '../features/search/onboarding/onboarding-intro';
import { OnboardingScreen } from '../features/search/onboarding/onboarding-screen';
import { SaveSearchScreen } from '../features/search/onboarding/save-search-screen';
import { ResultsScreen } from '../features/search/results/results-screen/results-screen';
import { SearchScreen } from '../features/search/search-screen/search-screen';
import type { RouteName, ScreenProps } from '../foundation/routes';
import {
  CalculateMortgageScreen,
  CasePreviewMapScreen,
  PresentationGallery,
  PresentationMap,
  PresentationSoldGallery,
} from './late-screens';
import type { NavigatorName } from './screen-layout';

type Screens = { [Name in Exclude<RouteName, NavigatorName>]: ComponentType<ScreenProps<Name>> };

/** The screen that each route shows. */
export const SCREENS: Screens = {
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

  SearchIndex: HomeScreen,
  SearchResults: ResultsScreen,
  Search: SearchScreen,

  NotificationsIndex: NotificationsScreen,
  NotificationsSearch: NotificationSearchScreen,

  favorites: FavoritesScreen,

  'More/index': MoreScreen,
  MoreAboutApp: AboutAppScreen,
  MoreConsent: ConsentScreen,

  'Login/index': LoginScreen,
  LoginWelcome: LoginWelcomeScreen,
  LoginSignUp: SignUpScreen,
  LoginSignIn: SignInScreen,
  LoginResetPassword: ResetPasswordScreen,
};
