import { useMemo } from 'react';
import { useViewDetailAnalytics } from '@/foundation/mobile-hooks/analytics-hooks/use-view-detail-analytics';
import { share } from '@/platform/share/share';

/** Hands the web link of a home to other apps. */
export function useSharing() {
  const { trackShare } = useViewDetailAnalytics();
  return useMemo(
    () => ({
      handleShareCase(message: string) {
        trackShare();
        offer(message);
      },
      /** Of a home that is not for sale. */
      handleShareAdress(message: string) {
        trackShare('not_for_sale');
        offer(message);
      },
    }),
    [trackShare],
  );
}

function offer(message: string) {
  share({ message }).catch((error) => console.warn('Failed to share due to:', error));
}
