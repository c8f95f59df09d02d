import { TransitionPresets } from '@react-navigation/stack';
import { ConsentScreen } from '@/features/account/more/consent-screen';
import { MoreScreen } from '@/features/account/more/more-screen';
import type { MoreRoutes as Routes } from '@/foundation/routes';
import { AboutAppScreen } from './late-screens';
import { returnToOpener } from './navigation-rules';
import { type OptionsOf, ScreenStack, type ScreensOf } from './screen-stack';

const SCREENS: ScreensOf<keyof Routes> = {
  'More/index': MoreScreen,
  MoreAboutApp: AboutAppScreen,
  MoreConsent: ConsentScreen,
};

const OPTIONS: OptionsOf<keyof Routes> = {
  MoreAboutApp: TransitionPresets.SlideFromRightIOS,
  MoreConsent: TransitionPresets.SlideFromRightIOS,
};

// Whoever was led to one of its pages finds the menu the next time.
const LISTENERS = returnToOpener((page) => page.popToTop());

export function MoreRoutes() {
  return <ScreenStack screens={SCREENS} options={OPTIONS} listeners={LISTENERS} />;
}
