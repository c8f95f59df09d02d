import { useMemo } from 'react';
import { defer, of } from 'rxjs';
import { addressesService } from '@/data-access/addresses/addresses-service';
import type { AddressModel } from '@/domain/domain-addresses/create-address';
import { useObservable } from '@/state/use-observable';
import { EventTimeline } from '@/ui/ui-organisms/event-timeline/event-timeline';
import { useKeepRoom } from '@/ui/ui-organisms/in-view-port/near-view-port';
import { PageSection } from '../home-page/page-section';

type AddressPriceHistoryProps = { address: Pick<AddressModel, 'addressID' | 'events'> };

/** What the home of an address has cost before. */
export function AddressPriceHistory({ address }: AddressPriceHistoryProps) {
  const events = useEvents(address);
  useKeepRoom(events === undefined, events === null);

  if (!events?.length) return null;
  return (
    <PageSection>
      <EventTimeline addressTimelineEvents={events} />
    </PageSection>
  );
}

/** Some look-ups of an address leave out its history. Absent while that is on its way, null when it did not come. */
function useEvents({ addressID, events }: AddressPriceHistoryProps['address']) {
  const held = events?.length ? events : undefined;
  const events$ = useMemo(
    () => (held ? of(held) : defer(() => addressesService.fetchEvents(addressID))),
    [addressID, held],
  );
  const [found] = useObservable(events$);
  return found;
}
