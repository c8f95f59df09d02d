import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { EventTimeline } from '@/ui/ui-organisms/event-timeline/event-timeline';
import { PageSection } from '../home-page/page-section';

/** What the home of an address has cost before. */
export function AddressPriceHistory({ address }: { address: Pick<AddressModel, 'events'> }) {
  if (!address.events?.length) return null;
  return (
    <PageSection>
      <EventTimeline addressTimelineEvents={address.events} />
    </PageSection>
  );
}
