import { StyleSheet } from 'react-native';
import { SPACING } from '@/ui-assets/spacing';
import { MapNote } from './map-note';

type HomesWithoutPlaceProps = {
  count: number;
  /** How much of the map's upper edge the phone's own signs cover. */
  coveredHeight?: number;
};

/** Nobody has to wonder where a home of the list has gone that has no place yet, or stands on another page. */
export function HomesWithoutPlace({ count, coveredHeight = 0 }: HomesWithoutPlaceProps) {
  if (count < 1) return null;
  return (
    <MapNote
      text={count === 1 ? '1 bolig vises ikke på kortet' : `${count} boliger vises ikke på kortet`}
      style={[styles.note, { top: coveredHeight + SPACING.md }]}
    />
  );
}

const styles = StyleSheet.create({
  note: { position: 'absolute' },
});
