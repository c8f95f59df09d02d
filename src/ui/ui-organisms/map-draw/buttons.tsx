import { StyleSheet } from 'react-native';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';

type ButtonsProps = { visible: boolean; label?: string; onDelete: () => void };

/** Takes a drawing away, also one that has only just begun. */
export function Buttons({ visible, label = 'Slet', onDelete }: ButtonsProps) {
  return visible && <MapButton icon="Close" label={label} style={styles.button} onPress={onDelete} />;
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: SPACING.lg, right: SPACING.lg },
});
