import { StyleSheet } from 'react-native';
import { SPACING } from '@/ui-assets/spacing';
import { MapNote } from './map-note';

/** Nobody has to wonder where a home of the list has gone that has no place yet, or stands on another page. */
export function HomesWithoutPlace({ count }: { count: number }) {
  if (count < 1) return null;
  return (
    <MapNote
      text={count === 1 ? '1 bolig vises ikke på kortet' : `${count} boliger vises ikke på kortet`}
      style={styles.note}
    />
  );
}

const styles = StyleSheet.create({
  note: { position: 'absolute', top: SPACING.md },
});
