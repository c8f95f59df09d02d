import { useState } from 'react';
import { PromotionInteractionSource, PromotionInteractionType } from '@/api-client/enums';
import type { PromotionRecord } from '@/api-client/records/promotion';
import { promotionsService } from '@/data-access/promotions/promotions-service';
import { promotionsSessionQuery } from '@/data-access/promotions/promotions-session-query';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { buildPromotionsRedirectUrl } from '@/domain/shared-constants/redirect-links';
import { isAndroid, isTablet } from '@/foundation/mobile-utils/platform-flags';
import { useDimensions } from '@/platform/device/use-dimensions';
import { links } from '@/platform/links/links';
import { settings } from '@/settings';
import { useObservable } from '@/state/use-observable';
import { useStored } from '@/state/use-stored';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { PromotionsSection } from '@/ui/ui-organisms/promotions-section/promotions-section';
import { PageSection } from '../home-page/page-section';
import { promotionsForAddress } from './promotions-for-address';

const SOURCE = isAndroid ? PromotionInteractionSource.AndroidApp : PromotionInteractionSource.IosApp;

/** About how high two of them are with their title. */
export const PROMOTIONS_ROOM = isTablet ? 440 : 480;

/** Offers of the portal's partners that suit the home on the page. */
export function PresentationPromotions({ address }: { address: AddressModel }) {
  // The record of an address comes anew while its page stands. Only another address is worth another question.
  return <SuitablePromotions key={address.addressID} address={address} />;
}

function SuitablePromotions({ address }: { address: AddressModel }) {
  const [promotions$] = useState(() => promotionsForAddress(address));
  const [promotions] = useObservable(promotions$);
  const sessionID = useStored(promotionsSessionQuery.sessionID$);
  const { width, height } = useDimensions('window');

  useKeepRoom(!promotions);
  if (!promotions?.length) return null;
  const open = ({ promotionID }: PromotionRecord) => {
    const dimensions = `${width}x${height}`;
    links
      .openURL(
        buildPromotionsRedirectUrl({ promotionID, sessionID, dimensions }, `${settings.webOrigin}/`, SOURCE),
      )
      .catch((error) => console.error('Failed to open a promotion due to:', error));
  };
  return (
    <PageSection>
      <PromotionsSection
        title="Sponsoreret indhold"
        promotions={promotions}
        onPress={open}
        onView={reportView}
      />
    </PageSection>
  );
}

function reportView({ promotionID }: PromotionRecord) {
  promotionsService
    .registerInteraction({ promotionID, type: PromotionInteractionType.View, source: SOURCE })
    .subscribe({
      next: (status) => console.log('Reported the view of a promotion:', status),
      error: (error) => console.error('Failed to report the view of a promotion due to:', error),
    });
}
