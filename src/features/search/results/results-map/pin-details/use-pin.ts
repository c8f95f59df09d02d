import { useNavigation } from '@react-navigation/native';
import { useDeviceInfo } from '@/foundation/mobile-hooks/use-device-info';
import type { NavigateArguments } from '@/foundation/routes';
import { mobileSearchQuery } from '@/services/mobile-search/mobile-search-query';
import { useObservable } from '@/state/use-observable';

const CARD_WIDTH_ON_TABLET = 300;
const CARD_WIDTH_FACTOR_ON_TABLET = 0.25;

/** How the cards of chosen pins look, and where a press on one leads. */
export function usePin() {
  const { isTablet } = useDeviceInfo();
  const { navigate } = useNavigation();
  const [scope] = useObservable(mobileSearchQuery.scope$);
  const handleOpen = (id: string) => {
    const page = scope && PAGES[scope]?.(id);
    if (page) navigate(...page);
  };
  return {
    isTablet,
    scope,
    cardWidth: isTablet ? CARD_WIDTH_ON_TABLET : undefined,
    cardWidthFactor: isTablet ? CARD_WIDTH_FACTOR_ON_TABLET : undefined,
    handleOpen,
  };
}

const PAGES: Partial<Record<string, (id: string) => NavigateArguments>> = {
  on_market: (caseID) => ['PresentationOnMarketAddress', { caseID }],
  rent: (caseID) => ['PresentationRentalAddress', { caseID }],
  sold: (addressID) => ['PresentationSoldAddress', { addressID }],
};
