import type { RouteProp } from '@react-navigation/core';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { CaseModel } from '@/domain/domain-cases/create-case';

// Every route by its name, with its parameters. Names are unique across all navigators, so that a screen can be opened
// from anywhere by its name alone: navigate('SearchResults'). Only the tabs “Notifikationer” and “Mere” may not be there
// yet, so their screens are opened through them: navigate('More', { screen: 'MoreConsent' }).

export type RootRoutes = {
  tabs: NestedScreen<TabRoutes> | undefined;
  Login: NestedScreen<LoginRoutes> | undefined;
  CalculateMortgage: { caseInstance: CaseModel };
  welcome: undefined;
  'error-screen': undefined;
  'no-internet': undefined;
  address: CaseParams;
  'sold-address': AddressParams;
  PresentationOnMarketAddress: CaseParams;
  PresentationSoldAddress: AddressParams;
  PresentationPreviewAddress: { previewID: string };
  /** The visit may have been counted by the page that led here. */
  PresentationRentalAddress: CaseParams & { isVisitCounted?: boolean };
  'presentation-map': { caseID: string; addressID?: never } | { addressID: string; caseID?: never };
  PresentationPreviewMap: { previewID: string };
  'presentation-gallery': { caseID: string; firstPicture?: number };
  'presentation-sold-gallery': { addressID: string; firstPicture?: number };
  OnboardingIntro: undefined;
  OnboardingFlow: undefined;
  OnboardingSaveSearch: undefined;
};

export type TabRoutes = {
  search: NestedScreen<SearchRoutes> | undefined;
  Notifications: NestedScreen<NotificationsRoutes> | undefined;
  favorites: { tab?: 'searches' | 'addresses' } | undefined;
  More: NestedScreen<MoreRoutes> | undefined;
};

export type SearchRoutes = {
  SearchIndex: undefined;
  /** With the tab to which the way back leads. */
  SearchResults: { openedFrom?: keyof TabRoutes } | undefined;
  Search: undefined;
};

export type NotificationsRoutes = {
  NotificationsIndex: undefined;
  NotificationsSearch: undefined;
};

export type MoreRoutes = {
  'More/index': undefined;
  MoreAboutApp: undefined;
  MoreConsent: undefined;
};

export type LoginRoutes = {
  'Login/index': undefined;
  LoginWelcome: undefined;
  LoginSignUp: undefined;
  LoginSignIn: undefined;
  LoginResetPassword: undefined;
};

export type Routes = RootRoutes & TabRoutes & SearchRoutes & NotificationsRoutes & MoreRoutes & LoginRoutes;
export type RouteName = keyof Routes;

/** What `navigate` takes: the parameters may only be left out where the route has none that it needs. */
export type NavigateArguments = {
  [Name in RouteName]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[RouteName];

/** What a screen is given. It may as well ask for it: `useRoute<ScreenProps<'address'>['route']>()`. */
export type ScreenProps<Name extends RouteName> = {
  navigation: StackNavigationProp<Routes, Name>;
  route: RouteProp<Routes, Name>;
};

type CaseParams = { caseID: string; fromPushNotification?: boolean };
type AddressParams = { addressID: string; fromPushNotification?: boolean };
type NestedScreen<Screens> = { screen: keyof Screens };

declare global {
  namespace ReactNavigation {
    // `useNavigation()` knows every route by itself.
    interface RootParamList extends Routes {}
  }
}
