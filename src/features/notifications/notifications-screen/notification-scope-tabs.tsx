import { useEffect } from 'react';
import { TrackingPageGroup } from '@/foundation/mobile-tracking/tracking-page-group';
import { trackingService } from '@/foundation/mobile-tracking/tracking-service';
import { useStored } from '@/state/use-stored';
import type { TabOption } from '@/ui/ui-atoms/tab-option';
import { Tabs } from '@/ui/ui-molecules/tabs/tabs';
import { notificationsQuery } from '../mobile-notifications/notifications-query';
import { notificationsService } from '../mobile-notifications/notifications-service';
import type { NotificationScope } from '../mobile-notifications/notifications-store';

const OPTIONS: readonly TabOption<NotificationScope>[] = [
  { label: 'Alle', key: 'all' },
  { label: 'Gemte boliger', key: 'favorites' },
  { label: 'Gemte søgninger', key: 'savedSearches' },
];

const PAGE_GROUPS: Record<NotificationScope, TrackingPageGroup> = {
  all: TrackingPageGroup.NotificationAll,
  favorites: TrackingPageGroup.NotificationProperties,
  savedSearches: TrackingPageGroup.NotificationSearches,
};

export function NotificationScopeTabs() {
  const scope = useStored(notificationsQuery.scope$);
  useEffect(() => trackingService.logPageGroup(PAGE_GROUPS[scope]), [scope]);
  return (
    <Tabs options={OPTIONS} selected={scope} onSelect={(key) => notificationsService.toggleScope(key)} />
  );
}
