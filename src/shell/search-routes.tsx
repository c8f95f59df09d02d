import { TransitionPresets } from '@react-navigation/stack';
import { HomeScreen } from '@/features/search/home/home-screen/home-screen';
import { ResultsScreen } from '@/features/search/results/results-screen/results-screen';
import { SearchScreen } from '@/features/search/search-screen/search-screen';
import type { SearchRoutes as Routes } from '@/foundation/routes';
import { returnToOpener } from './navigation-rules';
import { type OptionsOf, ScreenStack, type ScreensOf } from './screen-stack';

const SCREENS: ScreensOf<keyof Routes> = {
  SearchIndex: HomeScreen,
  SearchResults: ResultsScreen,
  Search: SearchScreen,
};

const OPTIONS: OptionsOf<keyof Routes> = { SearchResults: TransitionPresets.SlideFromRightIOS };

// The results stay, and lead to the start of the search from then on.
const LISTENERS = returnToOpener((results) => results.setParams({ openedFrom: undefined }));

export function SearchRoutes() {
  return <ScreenStack screens={SCREENS} options={OPTIONS} listeners={LISTENERS} />;
}
