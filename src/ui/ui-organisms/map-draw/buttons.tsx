import { StyleSheet } from 'react-native';
import { MapButton } from '@/ui/ui-atoms/map-button/map-button';
import { SPACING } from '@/ui-assets/spacing';

type ButtonsProps = { visible: boolean; onDelete: () => void };

export function Buttons({ visible, onDelete }: ButtonsProps) {
  return visible && <MapButton icon="Close" label="Slet" style={styles.button} onPress={onDelete} />;
}

const styles = StyleSheet.create({
  button: { position: 'absolute', top: SPACING.lg, right: SPACING.lg },
});
