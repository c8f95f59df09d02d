import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ArrowButton } from '@/ui/ui-atoms/arrow-button/arrow-button';
import { Text } from '@/ui/ui-atoms/text/text';
import { COLORS } from '@/ui-assets/colors';
import { SPACING } from '@/ui-assets/spacing';
import { TYPE } from '@/ui-assets/type';
import { AlertCard } from '../alert-card/alert-card';

type ConsentAlertProps = {
  /** Asks for leave to send news. */
  label: string;
  onPress: () => void;
  onRemove: () => void;
  style?: StyleProp<ViewStyle>;
};

export function ConsentAlert({ label, onPress, onRemove, style }: ConsentAlertProps) {
  return (
    <View style={style}>
      <AlertCard onClose={onRemove}>
        <View style={styles.column}>
          <Text style={styles.label}>{label}</Text>
          <ArrowButton size="sm" onPress={onPress}>
            Giv samtykke
          </ArrowButton>
        </View>
      </AlertCard>
    </View>
  );
}

export default ConsentAlert;

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: SPACING.xxs },
  label: { ...TYPE.small, color: COLORS.content.primary },
});
