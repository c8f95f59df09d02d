import { HomeFailedPage } from './home-failed-page';
import { LoadingPage } from './loading-page';
import { NoAddressFound } from './no-address-found';

type AbsentHomeProps = {
  isLoading: boolean;
  /** Given where the home may well be there, though its record did not come. */
  onTryAgain?: () => void;
  onClose: () => void;
};

/** Stands in for a home that is still on its way, did not come, or is gone. */
export function AbsentHome({ isLoading, onTryAgain, onClose }: AbsentHomeProps) {
  if (isLoading) return <LoadingPage onClose={onClose} />;
  if (onTryAgain) return <HomeFailedPage onClose={onClose} onTryAgain={onTryAgain} />;
  return <NoAddressFound navigation={{ goBack: onClose }} />;
}
