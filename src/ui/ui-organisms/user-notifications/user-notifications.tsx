import { StyleSheet, View } from 'react-native';
import type {
  FavoriteAddressNotification,
  NotificationFavoriteProperty,
  SavedSearchNotification,
  UserNotification,
} from '@/api-client/records/notification';
import { FailAlone } from '@/ui/ui-atoms/fail-alone/fail-alone';
import { Heading } from '@/ui/ui-atoms/heading/heading';
import { COLORS } from '@/ui-assets/colors';
import { CORNERS } from '@/ui-assets/corners';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { NotificationRow } from './notification-row';
import {
  formatFavoriteNotificationLabel,
  formatSavedSearchNotificationLabel,
  formatTitleFavoriteNotification,
} from './notification-texts';

type PressedAddress = {
  /** Only when the home is for sale, as far as its news tell. */
  caseID?: string;
  addressID: string;
  notificationIDs: string[];
};

type UserNotificationsProps = {
  /** Names the day. */
  label: string;
  notificationItems: UserNotification;
  onPressSearch: (savedSearchID: string) => void;
  onPressAddress: (address: PressedAddress) => void;
};

/** The news of one day: saved searches first, then saved homes. */
export function UserNotifications({
  label,
  notificationItems: { savedSearches = [], favoriteAddresses = [] },
  onPressSearch,
  onPressAddress,
}: UserNotificationsProps) {
  return (
    <View style={styles.day}>
      <Heading level={2} style={styles.label}>
        {label}
      </Heading>
      <View style={styles.rows}>
        {savedSearches.map((search, position) => (
          <FailAlone key={search.savedSearchID ?? position} of={search}>
            <SearchRow search={search} onPress={onPressSearch} />
          </FailAlone>
        ))}
        {favoriteAddresses.map((home, position) => (
          <FailAlone key={home.address?.addressID ?? position} of={home}>
            <HomeRow home={home} onPress={onPressAddress} />
          </FailAlone>
        ))}
      </View>
    </View>
  );
}

export default UserNotifications;

type SearchRowProps = { search: SavedSearchNotification; onPress: (savedSearchID: string) => void };

function SearchRow({ search, onPress }: SearchRowProps) {
  return (
    <NotificationRow
      title={search.savedSearchName}
      lines={[formatSavedSearchNotificationLabel(search)]}
      count={search.newNotificationsAmount}
      onPress={() => onPress(search.savedSearchID)}
    />
  );
}

type HomeRowProps = { home: FavoriteAddressNotification; onPress: (address: PressedAddress) => void };

function HomeRow({ home, onPress }: HomeRowProps) {
  const { caseID, address, events, newNotificationsAmount } = home;
  return (
    <NotificationRow
      title={formatTitleFavoriteNotification(home)}
      lines={formatFavoriteNotificationLabel(home)}
      count={newNotificationsAmount}
      onPress={() =>
        onPress({
          caseID: events.some(({ type }) => IS_OF_HOME_FOR_SALE[type]) ? caseID : undefined,
          addressID: address.addressID,
          notificationIDs: events.map(({ notificationID }) => notificationID),
        })
      }
    />
  );
}

const IS_OF_HOME_FOR_SALE: Record<NotificationFavoriteProperty['type'], boolean> = {
  on_market: true,
  open_house: true,
  price_change: true,
  off_market: false,
  registered: false,
};

const styles = StyleSheet.create({
  day: { gap: SPACING.xs },
  label: { ...TYPE.small, fontWeight: 'bold', color: COLORS.content.primary },
  rows: { gap: 2, overflow: 'hidden', minHeight: 112, borderRadius: CORNERS.medium },
});
