import { StyleSheet, View } from 'react-native';
import type { UserPointOfInterest } from '@/api-client/records/point-of-interest';
import { formatDistance } from '@/domain/shared-formatters/format-distance';
import { formatTravelTime } from '@/domain/shared-formatters/format-travel-time';
import type { TravelTimesByPlace } from '@/domain/shared-utils/travel-times-by-place';
import { IconButton } from '@/ui/ui-atoms/icon-button/icon-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { Icon } from '@/ui-assets/icon/icon';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';

type TravelTime = TravelTimesByPlace[string];
type PlaceRowProps = {
  place: UserPointOfInterest;
  travelTime?: TravelTime;
  onDelete: (userPointOfInterestID: string) => void;
};

export function PlaceRow({ place, travelTime, onDelete }: PlaceRowProps) {
  const { userPointOfInterestID, name: storedName } = place;
  const [name = '', address = ''] = storedName.split('|');
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={styles.name}>
          <Text style={styles.to}>Til: </Text>
          {name}, {address}
        </Text>
        <Text style={styles.time}>{travelTimeLine(travelTime)}</Text>
      </View>
      <IconButton
        aria-label={`Slet ${name}`}
        style={styles.delete}
        onPress={() => userPointOfInterestID && onDelete(userPointOfInterestID)}
      >
        <Icon name="Trashcan" size="sm" style={styles.icon} />
      </IconButton>
    </View>
  );
}

/** Empty while nobody has asked how long it takes. */
function travelTimeLine(travelTime: TravelTime) {
  if (travelTime === undefined) return '';
  if (travelTime === null) return 'Rejsetid er mere end 2 timer.';
  const distance = formatDistance(known(travelTime.length), { km: { maximumFractionDigits: 1 } });
  return `${formatTravelTime(known(travelTime.travelTime))}. /${distance}.`;
}

/** Nothing at all would read as unknown, which the way to a neighbour is not. */
function known(amount: number) {
  return Math.max(amount, 0.1);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACING.sm, paddingVertical: SPACING.sm },
  texts: { flex: 1 },
  name: { ...TYPE.body, color: COLORS.content.primary },
  to: { fontWeight: 'bold' },
  // As high without a time as with one.
  time: { ...TYPE.body, minHeight: TYPE.body.lineHeight, color: COLORS.content.secondary },
  // The icon ends where the content does.
  delete: { marginRight: -SPACING.sm },
  icon: { color: COLORS.content.primary },
});
